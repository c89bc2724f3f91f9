import { type FinancialStatus, PaymentStatus } from '@kuvo/shared-state'
import { isBeingDebited } from '../isBeingDebited'
import type { RepayUsesCases } from './RepayUsesCases'

type UseCase = keyof typeof RepayUsesCases

/** Which card tells a person of their next payment. Somebody who owes nothing reads so only where there is room. */
export function repayCaseOf(
  { paymentStatus, automaticPayment }: Pick<FinancialStatus, 'paymentStatus' | 'automaticPayment'>,
  extended: boolean,
): UseCase | undefined {
  const { isConnected, debitDay, currentTransactionStatus } = automaticPayment
  const isProcessing = isBeingDebited(automaticPayment)
  const isScheduled = isConnected && Boolean(debitDay)
  const isOverdue = paymentStatus?.includes('OVERDUE') && paymentStatus !== PaymentStatus.OVERDUE_THRESHOLD
  // Whoever reads "pay" or "overdue" now would pay a second time.
  if (isProcessing && (isOverdue || paymentStatus === PaymentStatus.PENDING)) return 'DueDateAutomaticPaymentProcessing'
  switch (paymentStatus) {
    case PaymentStatus.COMPLETED:
      return extended ? 'Completed' : undefined
    case PaymentStatus.UP_TO_DATE:
      return 'UpToDate'
    case PaymentStatus.PENDING:
      return isScheduled ? 'PendingAutomaticPaymentScheduled' : 'Pending'
    case PaymentStatus.DUE_DATE:
      if (isProcessing) return 'DueDateAutomaticPaymentProcessing'
      // A debit that was due and isn't under way didn't work.
      return isConnected && currentTransactionStatus ? 'DueDateAutomaticPaymentFailed' : 'DueDate'
    case PaymentStatus.SOFT_OVERDUE:
      return isConnected ? 'SoftOverdueAutomaticPaymentFailed' : 'SoftOverdue'
    case PaymentStatus.OVERDUE:
      return isConnected ? 'OverdueAutomaticPaymentFailed' : 'Overdue'
    case PaymentStatus.OVERDUE_CLOSE_DUE_DATE:
      return isConnected ? 'OverdueCloseDueDateAutomaticPaymentFailed' : 'OverdueCloseDueDate'
    case PaymentStatus.OVERDUE_THRESHOLD:
      return 'OverdueThreshold'
  }
}
