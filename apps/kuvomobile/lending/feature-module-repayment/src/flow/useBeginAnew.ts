import { FeatureModuleLendingRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useRepayment } from './RepaymentContext'

/** Another payment for what this one was for: a purchase, or whatever is due by now. */
export function useBeginAnew() {
  const { bnplTransaction: purchase } = useRepayment()
  const navigation = useKuvoNavigation()
  return () => {
    if (purchase) navigation.popTo(Routes.DIRECTED_PAYMENT_AMOUNT_INPUT, { transactionId: purchase.id })
    else navigation.popTo(Routes.REPAY)
  }
}
