import { CashFlowLayout, Loading } from '@kuvo/deposits-ui-components'
import { TransactionNodeStatus as Status } from '@kuvo/shared-bff-util-documents'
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

/** Whatever isn't named here has not gone out. */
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
  const Layout = layouts[data.summary.status] ?? Refused
  return <Layout />
}
