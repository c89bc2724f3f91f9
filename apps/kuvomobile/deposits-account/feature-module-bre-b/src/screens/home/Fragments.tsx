import { Message } from '@kuvo/deposits-ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Components } from '../../components/Components'
import { type ActionItem, type MessageItem, useBreBKeysHomeContext } from './BreBKeysHomeContext'

const { NavigationButton, TransactionsList } = Components

const StatusMessage = ({ title, subtitle, textColor, textIntensity, subtextIntensity, ...look }: MessageItem) => (
  <Message {...look}>
    <Text.Title color={textColor} intensity={textIntensity}>
      {title}
    </Text.Title>
    <Text.Body color={textColor} intensity={subtextIntensity || textIntensity}>
      {subtitle}
    </Text.Body>
  </Message>
)

function InfoMessage() {
  const { messageList } = useBreBKeysHomeContext().data
  const styles = useStyles()
  if (messageList.length === 0) return null
  return (
    <View style={styles.messages}>
      {messageList.map((message) => (
        <StatusMessage key={message.title} {...message} />
      ))}
    </View>
  )
}

const IN_A_ROW = 3

const inRows = (actions: ActionItem[]) =>
  actions.flatMap((_, index) => (index % IN_A_ROW === 0 ? [actions.slice(index, index + IN_A_ROW)] : []))

function Actions() {
  const { actionsList } = useBreBKeysHomeContext().data
  const styles = useStyles()
  return (
    <View style={styles.grid}>
      {inRows(actionsList).map((row) => (
        <View key={row[0]?.id} style={styles.row}>
          {row.map(({ id, ...action }) => (
            <View key={id} style={styles.cell}>
              <NavigationButton {...action} />
            </View>
          ))}
        </View>
      ))}
    </View>
  )
}

/** Stands above the movements, and stays at the top of the screen when they scroll. */
function TransactionsHeader() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-keys-home.transactions' })
  const { data, transactions } = useBreBKeysHomeContext()
  return (
    <View style={useStyles().header}>
      <Text.Title variant="section">{t('title')}</Text.Title>
      <TransactionsList.Tabs
        selectedTab={data.selectedTab}
        onTabChange={transactions.setSelectedTab}
        tabNames={{ ALL: t('all'), CASH_IN: t('cash-in'), CASH_OUT: t('cash-out') }}
      />
    </View>
  )
}

function Transactions() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-keys-home.transactions' })
  const { transactions } = useBreBKeysHomeContext()
  const { renderedTransactions } = transactions
  const styles = useStyles()
  const state = {
    isTransactionLoading: transactions.isLoading,
    isError: transactions.errorLoadingTransactions,
    errorLabel: t('error'),
    onRetry: transactions.retryTransactions,
  }
  return (
    <>
      <TransactionsHeader />
      <TransactionsList
        data={renderedTransactions}
        // The page scrolls.
        scrollEnabled={false}
        contentContainerStyle={styles.movements}
        ListEmptyComponent={<TransactionsList.EmptyState {...state} emptyLabel={t('empty')} />}
        ListFooterComponent={
          <TransactionsList.Footer
            {...state}
            pageInfo={transactions.currentPageInfo}
            loadMoreTransactions={transactions.loadMoreTransactions}
            loadMoreLabel={t('more')}
          />
        }
      />
    </>
  )
}

export const Fragments = { Transactions, TransactionsHeader, InfoMessage, Actions }

const useStyles = makeStyles((theme) => ({
  messages: { gap: theme.Spacing8, paddingHorizontal: theme.Spacing24 },
  grid: { gap: theme.Spacing16 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: theme.Spacing16 },
  cell: { width: '25%', alignItems: 'center' },
  header: { gap: theme.Spacing16, paddingVertical: theme.Spacing16, paddingHorizontal: theme.Spacing24 },
  // The light behind an amount reaches into the margin.
  movements: { paddingTop: theme.Spacing8, paddingHorizontal: theme.Spacing24 },
}))
