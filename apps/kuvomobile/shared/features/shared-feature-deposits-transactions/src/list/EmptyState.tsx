import { RetryNotice } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Transaction } from '../rows/Transaction'

interface EmptyStateProps {
  isTransactionLoading: boolean
  isError: boolean
  emptyLabel: string
  errorLabel: string
  /** `retryTransactions` of the list's state. */
  onRetry: () => void
}

/** In place of the rows: they are on their way, couldn't be read, or there are none. */
export function EmptyState({ isTransactionLoading, isError, emptyLabel, errorLabel, onRetry }: EmptyStateProps) {
  const styles = useStyles()
  if (isTransactionLoading) {
    return (
      <View style={styles.rows}>
        {[1, 2, 3, 4].map((row) => (
          <Transaction.Loading key={row} />
        ))}
      </View>
    )
  }
  const words = (
    <>
      <Icon name={isError ? IconName.Warning : IconName.Info} size={48} />
      <Text.Body intensity="stronger" align="center">
        {isError ? errorLabel : emptyLabel}
      </Text.Body>
    </>
  )
  return isError ? (
    <RetryNotice onRetry={onRetry} style={styles.words}>
      {words}
    </RetryNotice>
  ) : (
    <View style={styles.words}>{words}</View>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  rows: { gap: spacing[6] },
  words: { alignItems: 'center', gap: spacing[3], paddingVertical: spacing[6] },
}))
