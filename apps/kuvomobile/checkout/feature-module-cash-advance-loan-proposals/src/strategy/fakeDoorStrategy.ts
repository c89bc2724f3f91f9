import { calculateInstallments } from '@kuvo/shared-feature-orchestrator-flow'
import { getFormattedDate } from '@kuvo/util-dates'
import { addMonths } from 'date-fns/addMonths'
import type { LoanProposalStrategy } from './LoanProposalStrategy'

/** A trial: worked out on the phone, it ends without a loan. */
export const fakeDoorStrategy: LoanProposalStrategy = {
  resolveAmount: ({ params }) => params.amount,
  resolveProposals({ params: { amount, apr, fga, maxTenure } }) {
    const firstPaymentDate = getFormattedDate(addMonths(new Date(), 1).toISOString(), 'LARGE_DATE_WITH_YEAR')
    return calculateInstallments(amount, apr, fga, maxTenure).map((row) => ({ ...row, apr, fga, firstPaymentDate }))
  },
  handleBankSelected: (bank, { goToFdFeedback }) => goToFdFeedback(bank),
  handleConfirm: (values, { goToFdFeedback }) => goToFdFeedback(values.bankCode, values),
}
