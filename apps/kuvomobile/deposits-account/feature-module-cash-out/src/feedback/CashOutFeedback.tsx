import { CashFlowLayout, Loading } from '@kuvo/deposits-ui-components'
import { TransactionNodeStatus as Status } from '@kuvo/shared-bff-util-documents'
import { isOver } from '@kuvo/shared-feature-deposits-account'
import { CashOutFeedbackProvider, useCashOutFeedbackContext } from './CashOutFeedbackProvider'
import { UiStates } from './UiStates'
import { Unclear } from './Unclear'

const {
  Error: Refused,
  Failed,
  InsufficientFunds,
  MaxTransferTransactionAmountExceed,
  MaxTransferTransactionDailyAccumulatedExceed,
  Scheduled,
  Success,
} = UiStates

/** Every other end is a refusal: nothing has gone out. */
const layouts: Partial<Record<Status, typeof Refused>> = {
  [Status.Failed]: Failed,
  [Status.Succeed]: Success,
  [Status.Pending]: Scheduled,
  [Status.RejectedByInsufficientBalance]: InsufficientFunds,
  [Status.RejectedByMaxTransferTransactionAmountExceed]: MaxTransferTransactionAmountExceed,
  [Status.RejectedByMaxTransferTransactionAmountDailyAccumulatedExceed]: MaxTransferTransactionDailyAccumulatedExceed,
}

/** How the transfer ended, or that it is still on its way. */
export const CashOutFeedback = () => (
  <CashFlowLayout.Wrapper>
    <CashOutFeedbackProvider>
      <Content />
    </CashOutFeedbackProvider>
  </CashFlowLayout.Wrapper>
)

function Content() {
  const { data, statuses } = useCashOutFeedbackContext()
  if (!data) return statuses.isLoading ? <Loading /> : <Unclear />
  const { status } = data.summary
  const Layout = layouts[status] ?? (isOver(status) ? Refused : Scheduled)
  return <Layout />
}
