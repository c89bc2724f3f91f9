import { DRUO_TRANSACTION_STATUS_VALUE, PaymentStatus } from '@kuvo/shared-state'
import { type MiniRepayProps, UseCases } from './UseCases'

const cardOfStatus = {
  [PaymentStatus.COMPLETED]: undefined,
  [PaymentStatus.UP_TO_DATE]: UseCases.MiniRepayUpToDate,
  [PaymentStatus.PENDING]: UseCases.MiniRepayPending,
  [PaymentStatus.DUE_DATE]: UseCases.MiniRepayDueDate,
  [PaymentStatus.SOFT_OVERDUE]: UseCases.MiniRepayOverdue,
  [PaymentStatus.OVERDUE]: UseCases.MiniRepayOverdue,
  [PaymentStatus.OVERDUE_CLOSE_DUE_DATE]: UseCases.MiniRepayOverdue,
  [PaymentStatus.OVERDUE_THRESHOLD]: UseCases.MiniRepayOverdueThreshold,
}

function build({ paymentStatus, automaticPayment }: Pick<MiniRepayProps, 'paymentStatus' | 'automaticPayment'>) {
  if (!paymentStatus) return undefined
  // A charge on its way counts more than any delay: nobody should pay twice.
  if (automaticPayment.currentTransactionStatus === DRUO_TRANSACTION_STATUS_VALUE.PROCESSING) {
    return UseCases.MiniRepayDruoProcessing
  }
  return cardOfStatus[paymentStatus]
}

export const useMiniRepayFactory = () => ({ build })
