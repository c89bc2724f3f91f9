import { useCreditLoad } from '@kuvo/shared-feature-lending'
import { EntryPoint } from '@kuvo/shared-state'
import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useOpenRepayment } from '../card/useOpenRepayment'
import type { BnplTransaction } from '../data/purchase'
import { isTooLittleToPay } from './amounts'

const { DIRECTED_PAYMENT_AMOUNT_INPUT, DIRECTED_PAYMENT_WELCOME } = FeatureModuleLendingRoutes

/** Both ways to pay from a purchase lead back to it. */
export function useDirectedPaymentNavigation() {
  const navigation = useKuvoNavigation()
  const { loadStatus } = useCreditLoad()
  const handleRegularPayment = useOpenRepayment(EntryPoint.TRANSACTION_DETAILS)
  return {
    handleNavigate(purchase: BnplTransaction) {
      // Nobody is invited to what can't be done.
      const step = isTooLittleToPay(purchase) ? DIRECTED_PAYMENT_AMOUNT_INPUT : DIRECTED_PAYMENT_WELCOME
      navigation.navigate(step, { transactionId: purchase.id })
    },
    handleRegularPayment,
    /** Until the credit is known, no payment can begin. */
    isLoading: loadStatus === 'pending',
  }
}
