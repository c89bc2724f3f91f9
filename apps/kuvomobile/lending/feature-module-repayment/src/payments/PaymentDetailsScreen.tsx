import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { lendingCacheKeys } from '@kuvo/shared-query-cache-keys'
import { EmptyState, Header, LoadFailed } from '@kuvo/ui-components'
import { Skeleton, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { ResultIcon } from '../feedback/ResultMessage'
import { PaymentDetailsCard } from './cards/PaymentDetailsCard'
import { PaymentDetailsDistributionCard } from './cards/PaymentDetailsDistributionCard'
import { PaymentDistributionCard } from './cards/PaymentDistributionCard'
import { type Payment, usePayment as usePaymentData } from './data/payments'

/** One payment's record. */
function usePayment(paymentId: string) {
  const { getPayment } = usePaymentData()
  const payment = useQuery({
    queryKey: lendingCacheKeys.payment.detail(paymentId),
    queryFn: () => getPayment(paymentId),
  })
  const { error } = payment
  useEffect(() => {
    if (error) AppSessionMonitor.captureException(error)
  }, [error])
  return payment
}

export function PaymentDetailsScreen() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'payments.details' })
  const paymentId = useKuvoRoute<{ paymentId: string }>().params?.paymentId ?? ''
  const payment = usePayment(paymentId)
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Header onBack={navigation.goBack} />
        <View style={styles.block}>
          <ResultIcon color="primary" icon="info" />
          <Typography variant="HeadlineLgStrong" color="ColorTextBaseStrong">
            {t('payment-information')}
          </Typography>
          {payment.data && (
            <Typography variant="BodyMdDefault" color="ColorTextBaseDefault" style={styles.id}>
              {t('id', { paymentId })}
            </Typography>
          )}
          {payment.isPending && <PaymentDetailsSkeleton />}
          {payment.isLoadingError && <LoadFailed onRetry={payment.refetch} />}
          {payment.data === null && (
            <EmptyState
              title={t('not-found.title')}
              description={t('not-found.description')}
              action={
                <Button.Primary isLoading={payment.isFetching} onPress={() => payment.refetch()}>
                  {t('not-found.cta')}
                </Button.Primary>
              }
            />
          )}
          {payment.data && <Record {...payment.data} />}
        </View>
      </ScrollView>
    </SafeAreaView>
  )
}

function Record({ amount, paymentMethod, paymentDate, paymentAmountDistribution, distributions }: Payment) {
  const styles = useStyles()
  return (
    <>
      <PaymentDetailsCard amount={amount} paymentMethod={paymentMethod} paymentDate={paymentDate} />
      <View style={styles.spacer} />
      {paymentAmountDistribution && <PaymentDetailsDistributionCard {...paymentAmountDistribution} />}
      <View style={styles.spacer} />
      {distributions.length > 0 && <PaymentDistributionCard distributions={distributions} />}
    </>
  )
}

export function PaymentDetailsSkeleton() {
  const styles = useStyles()
  return (
    <View aria-busy style={styles.skeleton}>
      {[3, 2].map((lines) => (
        <View key={lines} style={styles.box}>
          <Skeleton colorScheme="neutral_strong" style={styles.large} />
          {Array.from({ length: lines }, (_, line) => (
            <Skeleton key={line} colorScheme="neutral_strong" style={styles.small} />
          ))}
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseStrong },
  content: { flexGrow: 1 },
  block: { flexGrow: 1, padding: theme.Spacing16 },
  id: { marginBottom: theme.Spacing24 },
  spacer: { padding: theme.Spacing8 },
  skeleton: { backgroundColor: theme.ColorBackgroundBaseDefault },
  box: {
    gap: theme.Spacing8,
    marginBottom: theme.Size16,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.BorderRadiusRound12,
  },
  large: { height: theme.Size64 },
  small: { height: theme.Size32 },
}))
