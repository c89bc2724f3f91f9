/*
 * Gives a card its press handler, which logs one of two analytics events, stores the entry point
 * and then goes to the repayment route.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { DRUO_TRANSACTION_STATUS_VALUE, type EntryPoint, PaymentStatus } from '@kuvo/shared-state'
import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { lendingSlice } from '../../state/lendingSlice'
import { useAppDispatch, useAppSelector } from '../../state/store'

/** Opens the repayment from a card. Where it began is noted first: it leads back there. */
export function useOpenRepayment(entryPoint: EntryPoint | null) {
  const { paymentStatus, automaticPayment } = useAppSelector(({ lending }) => lending.financialStatus)
  const navigation = useKuvoNavigation()
  const dispatch = useAppDispatch()
  return () => {
    const { isConnected, currentTransactionStatus } = automaticPayment
    // A debit counts as processing only while the automatic payment is still connected; a leftover
    // status without a connection is ignored. While it is processing, even somebody overdue is
    // logged as looking at options, not as paying a debt.
    const isProcessing = isConnected && currentTransactionStatus === DRUO_TRANSACTION_STATUS_VALUE.PROCESSING
    if (isProcessing || paymentStatus === PaymentStatus.UP_TO_DATE) ampli.selectSeePaymentOptions()
    else ampli.selectPayDebt()
    dispatch(lendingSlice.actions.updateRepaymentEntryPoint(entryPoint))
    navigation.navigate(FeatureModuleLendingRoutes.REPAY)
  }
}
