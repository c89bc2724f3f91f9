import { TransactionNodeStatus as Status } from '@kuvo/shared-bff-util-documents'
import { IconName } from '@kuvo/ui-kit'

const error = { icon: IconName.Error, color: 'danger', title: 'error' } as const

/** How the end of a transfer looks at a glance, and which words say it. */
export const CASH_OUT_STATUS_INFO = {
  [Status.Pending]: { icon: IconName.Barricade, color: 'warning', title: 'pending' },
  [Status.Succeed]: { icon: IconName.Success, color: 'success', title: 'success' },
  [Status.Failed]: error,
  [Status.Rejected]: error,
  [Status.RejectedByMaxDebitCardTransactionAmountExceed]: error,
  [Status.RejectedByMaxDebitCardTransactionAmountDailyAccumulatedExceed]: error,
  [Status.RejectedByInactiveAccount]: error,
  [Status.RejectedByMaxTransferTransactionAmountDailyAccumulatedExceed]: error,
  [Status.RejectedByMaxTransferTransactionAmountExceed]: error,
  [Status.RejectedByInsufficientBalance]: error,
  [Status.RejectedByMaxDailyLimitReached]: error,
  [Status.RejectedByPseDepositInAmountLimitExceeded]: error,
  [Status.Refunded]: error,
} as const satisfies Record<Status, object>
