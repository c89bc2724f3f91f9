import { useBnplTransaction } from '@kuvo/feature-module-repayment'
import { OutdatedNotice, WallPage } from '@kuvo/shared-feature-lending'
import { useRefetchOnReturn } from '@kuvo/shared-hooks'
import { Header, LoadFailed, NavbarBottomPadding } from '@kuvo/ui-components'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { Details } from './Details'
import { NoSuchPurchase } from './NoSuchPurchase'
import { Skeleton } from './parts'

/** A purchase on credit: what is paid of it, what is missing, and the way to pay it off. */
export function BNPLTransactionDetailsScreen() {
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  return (
    <WallPage>
      <Header onBack={navigation.goBack} />
      <ScrollView {...scrollByKeyboard} contentContainerStyle={styles.scroller}>
        <View style={styles.content}>
          <Purchase />
        </View>
        <NavbarBottomPadding />
      </ScrollView>
    </WallPage>
  )
}

function Purchase() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'transactions.details' })
  const { transactionId = '' } = useKuvoRoute<{ transactionId?: string }>().params ?? {}
  const { transaction, isLoading, hasError, refetch } = useBnplTransaction(transactionId)
  useRefetchOnReturn(refetch)
  if (isLoading) return <Skeleton />
  if (transaction === null) return <NoSuchPurchase />
  if (!transaction) return <LoadFailed title={t('load-failed')} onRetry={refetch} />
  return (
    <>
      {hasError && <OutdatedNotice message={t('outdated')} onRetry={refetch} />}
      <Details transaction={transaction} />
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  scroller: { flexGrow: 1 },
  content: { flexGrow: 1, gap: theme.Spacing24, paddingVertical: theme.Spacing16, paddingHorizontal: theme.Spacing24 },
}))
