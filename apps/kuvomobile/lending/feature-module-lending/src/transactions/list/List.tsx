import { ampli } from '@kuvo/data-access-analytics'
import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import type { ReactElement } from 'react'
import { useTranslation } from 'react-i18next'
import { FlatList, View } from 'react-native'
import type { LendingTransaction } from '../data/transactions'
import { ListItem } from './ListItem'
import { TRANSACTION_FILTER, type TransactionFilter } from './transactionFilters'
import { useTransactionListRedirection } from './useTransactionListRedirection'

export const MAX_TO_RENDER_PER_BATCH = 10
const WINDOW_SIZE = 10
const UPDATE_CELLS_BATCHING_PERIOD_MS = 50

interface ListProps {
  Header?: ReactElement
  Footer?: ReactElement
  renderedItems?: LendingTransaction[]
  filtersApplied: TransactionFilter
  /** Some records couldn't be loaded: that there are none would be a guess. */
  isIncomplete?: boolean
}

/** It stands in a page that scrolls. */
export function List({ Header, Footer, renderedItems, filtersApplied, isIncomplete }: ListProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'transactions.list.empty' })
  const { transactionRedirectionHandler } = useTransactionListRedirection()
  const styles = useStyles()
  const kind = isIncomplete ? 'unknown.' : filtersApplied === TRANSACTION_FILTER.PAYMENT ? 'payments.' : ''

  function open(item: LendingTransaction) {
    ampli.selectTransaction({ transactionType: item.type })
    transactionRedirectionHandler(item)
  }

  return (
    <>
      {Header}
      <View style={styles.card}>
        <FlatList
          data={renderedItems}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <ListItem item={item} onPress={open} />}
          ListEmptyComponent={<EmptyList title={t(`${kind}title`)} description={t(`${kind}description`)} />}
          ListFooterComponent={Footer}
          scrollEnabled={false}
          removeClippedSubviews
          maxToRenderPerBatch={MAX_TO_RENDER_PER_BATCH}
          windowSize={WINDOW_SIZE}
          updateCellsBatchingPeriod={UPDATE_CELLS_BATCHING_PERIOD_MS}
        />
      </View>
    </>
  )
}

export function EmptyList({ title, description }: { title: string; description: string }) {
  const styles = useStyles()
  return (
    <View style={styles.empty}>
      <View style={styles.icon}>
        <Icon name="receipt" size="sm" color="ColorIconPrimaryDefault" />
      </View>
      <Typography variant="TitleMdDefault" color="ColorTextBaseStrong" style={styles.centred}>
        {title}
      </Typography>
      <Typography variant="BodySmDefault" color="ColorTextBaseDefault" style={styles.centred}>
        {description}
      </Typography>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  card: {
    paddingHorizontal: theme.Spacing20,
    paddingVertical: theme.Spacing8,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
  empty: { alignItems: 'center', gap: theme.Spacing8, paddingVertical: theme.Spacing32 },
  icon: {
    padding: theme.Spacing12,
    marginBottom: theme.Spacing8,
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: theme.ColorBackgroundPrimaryWeak,
  },
  centred: { textAlign: 'center' },
}))
