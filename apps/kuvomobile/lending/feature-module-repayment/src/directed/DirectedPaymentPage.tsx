import { KeyboardLayout, LoadFailed, NavigationHeader } from '@kuvo/ui-components'
import { FeatureModuleLendingRoutes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { type ComponentType, useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import { type BnplTransaction, useBnplTransaction } from '../data/purchase'
import { RepaymentSkeleton } from '../entry/RepaymentSkeleton'
import { StepPage } from '../wizard/StepPage'
import { hasKnownDebt } from './amounts'
import { isPayableAlone, useHasDirectedPayments } from './eligibility'

export interface DirectedPaymentStepProps {
  purchase: BnplTransaction
  /** Set while the purchase is as it was before: it couldn't be read again. */
  refetchOutdated?: () => unknown
}

/** A step for one purchase, in the looks of the repayment, which follows. */
export function DirectedPaymentPage({ Step }: { Step: ComponentType<DirectedPaymentStepProps> }) {
  const navigation = useKuvoNavigation()
  return (
    <StepPage>
      <KeyboardLayout style={styles.whole}>
        <NavigationHeader size="sm" handleBack={navigation.goBack} />
        <Purchase Step={Step} />
      </KeyboardLayout>
    </StepPage>
  )
}

/** A link opens these steps too, so they check by themselves whether the purchase can be paid alone. */
function Purchase({ Step }: { Step: ComponentType<DirectedPaymentStepProps> }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'transactions.details' })
  const { transactionId = '' } = useKuvoRoute<{ transactionId?: string }>().params ?? {}
  const { transaction, isLoading, hasError, refetch } = useBnplTransaction(transactionId)
  const hasDirectedPayments = useHasDirectedPayments()
  if (isLoading) return <RepaymentSkeleton />
  if (transaction === undefined) return <LoadFailed title={t('load-failed')} onRetry={refetch} />
  if (!transaction || !hasDirectedPayments || !isPayableAlone(transaction)) {
    return <ToPurchase transactionId={transactionId} />
  }
  if (!hasKnownDebt(transaction)) return <LoadFailed title={t('debt-unknown')} onRetry={refetch} />
  return <Step purchase={transaction} refetchOutdated={hasError && refetch} />
}

/** The purchase's own page says what can be done, and why. */
function ToPurchase({ transactionId }: { transactionId: string }) {
  const navigation = useKuvoNavigation()
  useFocusEffect(
    useCallback(
      () => navigation.popTo(FeatureModuleLendingRoutes.BNPL_TRANSACTION_DETAILS, { transactionId }),
      [navigation, transactionId],
    ),
  )
  return <RepaymentSkeleton />
}

const styles = StyleSheet.create({ whole: { flex: 1 } })
