import { type FinancialStatus, PaymentStatus } from '@kuvo/shared-state'
import { FeatureModuleLendingRoutes } from '@kuvo/util-navigation'
import { isBeingDebited } from '../isBeingDebited'

const Routes = FeatureModuleLendingRoutes
const { UP_TO_DATE, PENDING, DUE_DATE } = PaymentStatus

/** Whoever needn't pay now learns so first. */
export function stepOf({ paymentStatus, automaticPayment }: FinancialStatus) {
  const isQuiet = paymentStatus === UP_TO_DATE || paymentStatus === PENDING || paymentStatus === DUE_DATE
  if ((automaticPayment.isConnected && isQuiet) || isBeingDebited(automaticPayment)) {
    return Routes.REPAY_DRUO_INFORMATIVE
  }
  return paymentStatus === UP_TO_DATE ? Routes.REPAY_UP_TO_DATE_INFORMATIVE : Routes.REPAY_AMOUNT_SELECTION
}
