import type { CashAdvanceLoanProposal } from '@kuvo/shared-feature-cash-advance'
import { getFormattedDate } from '@kuvo/util-dates'
import type { ServerLoanProposal } from '../types'
import type { LoanProposalStrategy } from './LoanProposalStrategy'

/** The server may write 25 % as 25 or as 0.25, but both rates of a loan alike. */
function ratesOf({ annualEffectiveRate, guarantedFundPercentage }: ServerLoanProposal) {
  const unit = Math.max(annualEffectiveRate, guarantedFundPercentage) > 1 ? 100 : 1
  return { apr: annualEffectiveRate / unit, fga: guarantedFundPercentage / unit }
}

export const resolveLoanProposals = (proposals: readonly ServerLoanProposal[] = []): CashAdvanceLoanProposal[] =>
  proposals.map((proposal) => ({
    tenure: proposal.term,
    monthlyAmount: proposal.installmentAmount,
    totalCost: proposal.installmentAmount * proposal.term,
    interestAndGuarantee: proposal.installmentInterest * proposal.term,
    ...ratesOf(proposal),
    firstPaymentDate: getFormattedDate(proposal.firstInstallmentDate, 'LARGE_DATE_WITH_YEAR'),
  }))

/** The server's own offers, which become a loan. */
export const pilotStrategy: LoanProposalStrategy = {
  resolveAmount: ({ payload }) => payload.requestedAmount ?? 0,
  resolveProposals: ({ payload }) => resolveLoanProposals(payload.loanProposals),
  handleBankSelected: (bank, { goToBankAccountFlow }) => goToBankAccountFlow(bank),
  handleConfirm: (values, { confirmLoan }) => confirmLoan(values),
}
