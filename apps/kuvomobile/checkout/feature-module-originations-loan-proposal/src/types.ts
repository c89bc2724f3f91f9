import type { BenefitTagName, Discount } from '@kuvo/shared-feature-orchestrator-flow'

export interface LoanProposal {
  id: string
  /** Months, one instalment each. */
  term: number
  installmentAmount: number
  /** In each instalment. Only a 0 says that there is none. */
  installmentInterest?: number
  firstInstallmentDate?: string
  lastInstallmentDate?: string
  benefit?: { tag?: BenefitTagName } | null
}

export interface LoanFields {
  applicationId: string
  requestedAmount: number
  paymentMethodId: string
  loanProposals: LoanProposal[]
  loanProposalsBenefitExplanationTag: BenefitTagName | null
  discount: Discount | null
}

export const isFree = ({ installmentInterest }: LoanProposal) => installmentInterest === 0

/** What the loan costs until its end; without interest it is the purchase's own price, whatever rounding says. */
export const totalOf = (proposal: LoanProposal, requestedAmount: number) =>
  isFree(proposal) ? requestedAmount : proposal.installmentAmount * proposal.term
