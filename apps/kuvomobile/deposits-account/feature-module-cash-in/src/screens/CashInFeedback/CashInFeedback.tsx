import { TransactionNodeStatus as Status } from '@kuvo/shared-bff-util-documents'
import { Layout } from '../../layout/Layout'
import { UiStates } from './UiStates'
import { useCashInFeedback } from './useCashInFeedback'

const CASH_IN_FEEDBACK_BY_STATE: Partial<Record<string, keyof typeof UiStates>> = {
  [Status.Failed]: 'Failed',
  [Status.Pending]: 'Pending',
  [Status.RejectedByMaxDailyLimitReached]: 'Rejected',
  [Status.RejectedByMaxDebitCardTransactionAmountDailyAccumulatedExceed]: 'Rejected',
  [Status.RejectedByMaxTransferTransactionAmountDailyAccumulatedExceed]: 'Rejected',
  [Status.RejectedByMaxDebitCardTransactionAmountExceed]: 'Rejected',
  [Status.RejectedByMaxTransferTransactionAmountExceed]: 'Rejected',
  [Status.RejectedByInsufficientBalance]: 'Rejected',
  [Status.Rejected]: 'Rejected',
  [Status.Succeed]: 'Succeed',
  [Status.RejectedByInactiveAccount]: 'Rejected',
  [Status.RejectedByPseDepositInAmountLimitExceeded]: 'RejectedPseDepositInAmountLimitExceeded',
  [Status.Refunded]: 'Refunded',
}

/** How the deposit ended. Without an answer, or with one that this app doesn't know, its money may be on its way. */
export function CashInFeedback() {
  const feedback = useCashInFeedback()
  const Variant = UiStates[CASH_IN_FEEDBACK_BY_STATE[feedback.state ?? ''] ?? 'Pending']
  return (
    <Layout.Wrapper>
      <Variant {...feedback} />
    </Layout.Wrapper>
  )
}
