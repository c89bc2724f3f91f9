import { WallPage } from '@kuvo/shared-feature-lending'
import { Header, LoadFailed } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { type BnpnTransaction, useBnpnTransaction } from '../data/transactions'
import { NoSuchPurchase } from './NoSuchPurchase'
import { Card, Divider, Head, Row, Skeleton } from './parts'

/** A purchase that was paid at once. */
export function BNPNTransactionDetailsScreen() {
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  return (
    <WallPage>
      <ScrollView contentContainerStyle={styles.scroller}>
        <Header onBack={navigation.goBack} />
        <View style={styles.content}>
          <Purchase />
        </View>
      </ScrollView>
    </WallPage>
  )
}

function Purchase() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'transactions.details' })
  const { transactionId = '' } = useKuvoRoute<{ transactionId?: string }>().params ?? {}
  const { transaction, isLoading, refetch } = useBnpnTransaction(transactionId)
  if (isLoading) return <Skeleton />
  if (transaction === null) return <NoSuchPurchase />
  if (!transaction) return <LoadFailed title={t('load-failed')} onRetry={refetch} />
  return <Details transaction={transaction} />
}

function Details({ transaction }: { transaction: BnpnTransaction }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'transactions.details.bnpn' })
  const { ally, shortId, amount, paymentMethod, transactionDate } = transaction
  return (
    <>
      <Head ally={ally} subtitle={t('id', { shortId })} />
      <Summary approvedAmount={amount} paymentMethod={paymentMethod} transactionDate={transactionDate} />
    </>
  )
}

interface SummaryProps {
  approvedAmount: string
  paymentMethod: string
  transactionDate?: BnpnTransaction['transactionDate'] | null
}

function Summary({ approvedAmount, paymentMethod, transactionDate }: SummaryProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'transactions.details.bnpn.summary' })
  return (
    <Card title={t('title')}>
      <Row isLarge label={t('approved-amount')} value={approvedAmount} />
      <Divider />
      <Row label={t('payment-method')} value={paymentMethod} />
      <Row label={t('date')} value={transactionDate?.date} />
    </Card>
  )
}

const useStyles = makeStyles((theme) => ({
  scroller: { flexGrow: 1 },
  content: { flexGrow: 1, gap: theme.Spacing24, paddingVertical: theme.Spacing16, paddingHorizontal: theme.Spacing24 },
}))
