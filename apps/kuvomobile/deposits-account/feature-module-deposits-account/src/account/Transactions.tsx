import { TransactionsComponents } from '@kuvo/shared-feature-deposits-transactions'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useHomeContext } from './HomeContext'

const { TransactionsList } = TransactionsComponents

export function Transactions() {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'home' })
  const { data, transactions } = useHomeContext()
  const { renderedTransactions, isLoading, errorLoadingTransactions } = transactions
  const styles = useStyles()
  const state = {
    isTransactionLoading: isLoading,
    isError: errorLoadingTransactions,
    errorLabel: t('transaction-list.error'),
    onRetry: transactions.retryTransactions,
  }
  return (
    <View style={styles.section}>
      <Text.Title variant="section">{t('movements.title')}</Text.Title>
      <TransactionsList.Tabs
        selectedTab={data.selectedTab}
        onTabChange={transactions.setSelectedTab}
        tabNames={{
          ALL: t('transaction-list.tabs.all'),
          CASH_IN: t('transaction-list.tabs.cash-in'),
          CASH_OUT: t('transaction-list.tabs.cash-out'),
        }}
      />
      <TransactionsList
        data={renderedTransactions}
        // The page scrolls.
        scrollEnabled={false}
        style={styles.list}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={<TransactionsList.EmptyState {...state} emptyLabel={t('transaction-list.empty')} />}
        ListFooterComponent={
          <TransactionsList.Footer
            {...state}
            pageInfo={transactions.currentPageInfo}
            loadMoreTransactions={transactions.loadMoreTransactions}
            loadMoreLabel={t('transaction-list.more')}
          />
        }
      />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  section: { gap: theme.Spacing16 },
  // The light behind an amount reaches into the margin.
  list: { marginHorizontal: -theme.Spacing24 },
  rows: { paddingHorizontal: theme.Spacing24 },
}))
