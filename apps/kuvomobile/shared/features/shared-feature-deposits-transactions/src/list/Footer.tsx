import { RetryNotice } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import type { TransactionsPage } from '../data/adapters'

interface FooterProps {
  /** Of the last page that came; nothing before the first one. */
  pageInfo?: TransactionsPage['pageInfo']
  isTransactionLoading: boolean
  loadMoreTransactions: () => void
  loadMoreLabel: string
  isError: boolean
  errorLabel: string
  /** `retryTransactions` of the list's state. */
  onRetry: () => void
}

/** Below the rows: the way to more of them, or what happened to it. */
export function Footer({
  pageInfo,
  isTransactionLoading,
  loadMoreTransactions,
  loadMoreLabel,
  isError,
  errorLabel,
  onRetry,
}: FooterProps) {
  const styles = useStyles()
  // Without a page there is no row: the empty list says it.
  if (!pageInfo) return null
  if (isError && !isTransactionLoading) {
    return (
      <RetryNotice onRetry={onRetry} style={styles.place}>
        <Text.Body align="center">{errorLabel}</Text.Body>
      </RetryNotice>
    )
  }
  if (!pageInfo.hasNextPage) return null
  return (
    <View style={styles.place}>
      <Button.Ghost size="sm" isLoading={isTransactionLoading} onPress={loadMoreTransactions}>
        {loadMoreLabel}
      </Button.Ghost>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  place: { alignItems: 'center', paddingTop: spacing[6] },
}))
