import { ampli } from '@kuvo/data-access-analytics'
import { lendingSlice, useAppDispatch, useAppSelector } from '@kuvo/shared-feature-lending'
import { type EntryPoint, PaymentStatus } from '@kuvo/shared-state'
import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { isBeingDebited } from '../isBeingDebited'

/** Opens the repayment from a card. Where it began is noted first: it leads back there. */
export function useOpenRepayment(entryPoint: EntryPoint | null) {
  const { paymentStatus, automaticPayment } = useAppSelector(({ lending }) => lending.financialStatus)
  const navigation = useKuvoNavigation()
  const dispatch = useAppDispatch()
  return () => {
    if (isBeingDebited(automaticPayment) || paymentStatus === PaymentStatus.UP_TO_DATE) ampli.selectSeePaymentOptions()
    else ampli.selectPayDebt()
    dispatch(lendingSlice.actions.updateRepaymentEntryPoint(entryPoint))
    navigation.navigate(FeatureModuleLendingRoutes.REPAY)
  }
}
