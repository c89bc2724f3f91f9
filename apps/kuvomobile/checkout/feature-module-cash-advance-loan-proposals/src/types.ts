import type { CashAdvanceBankOption, StepPayload } from '@kuvo/shared-feature-orchestrator-flow'

/** As the server sends it. */
export interface ServerLoanProposal {
  term: number
  installmentAmount: number
  /** What each instalment costs beside the money itself. */
  installmentInterest: number
  annualEffectiveRate: number
  guarantedFundPercentage: number
  firstInstallmentDate: string
}

interface Fields {
  requestedAmount: number
  loanProposals: ServerLoanProposal[]
  /** What was chosen together with the amount. */
  selectedTerm: number | null
  payoutOption: CashAdvanceBankOption | null
  accountHolder: unknown
  banks: unknown
}

export type ProposalsPayload = StepPayload<Fields & Record<string, unknown>>
