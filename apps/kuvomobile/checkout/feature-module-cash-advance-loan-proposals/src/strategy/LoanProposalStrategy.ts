import type { CashAdvanceLoanProposal } from '@kuvo/shared-feature-cash-advance'
import type { CashAdvanceBankOption } from '@kuvo/shared-feature-orchestrator-flow'
import type { BankFormValues } from '../bank/bankForm'
import type { ProposalsPayload } from '../types'
import type { StepParams } from './normalizeStepParams'

interface StrategyInput {
  payload: ProposalsPayload
  params: StepParams
}

export interface StrategyActions {
  goToBankAccountFlow: (bank: CashAdvanceBankOption) => void
  goToFdFeedback: (bank: string, values?: BankFormValues) => void
  /** From here on the person owes money. */
  confirmLoan: (values: BankFormValues) => void
}

export interface LoanProposalStrategy {
  resolveAmount: (input: StrategyInput) => number
  resolveProposals: (input: StrategyInput) => CashAdvanceLoanProposal[]
  handleBankSelected: (bank: CashAdvanceBankOption, actions: StrategyActions) => void
  handleConfirm: (values: BankFormValues, actions: StrategyActions) => void
}
