import type { CashAdvanceLoanProposal } from '@kuvo/shared-feature-cash-advance'
import type { CashAdvanceBankOption } from '@kuvo/shared-feature-orchestrator-flow'
import type { BankFormValues } from '../bank/bankForm'

export const ViewType = {
  ProposalSelection: 'proposalSelection',
  LoanDetail: 'loanDetail',
  BankAccountFlow: 'bankAccountFlow',
  LoanBankDetail: 'loanBankDetail',
} as const

interface Chosen {
  selectedProposal: CashAdvanceLoanProposal
  selectedBank: CashAdvanceBankOption
}

export type LoanProposalsState =
  | { type: typeof ViewType.ProposalSelection }
  | ({ type: typeof ViewType.LoanDetail } & Pick<Chosen, 'selectedProposal'>)
  | ({ type: typeof ViewType.BankAccountFlow; bankFormValues?: BankFormValues } & Chosen)
  | ({ type: typeof ViewType.LoanBankDetail; bankFormValues: BankFormValues } & Chosen)

export type LoanProposalsAction =
  | { type: 'SELECT_PROPOSAL'; proposal: CashAdvanceLoanProposal }
  | { type: 'CHANGE_PROPOSAL' }
  | { type: 'CHANGE_INSTALLMENTS' }
  | { type: 'SELECT_BANK'; bank: CashAdvanceBankOption }
  | { type: 'CONFIRM_BANK_ACCOUNT'; bankFormValues: BankFormValues }
  | { type: 'CHANGE_BANK_ACCOUNT' }

export const initialLoanProposalsState: LoanProposalsState = { type: ViewType.ProposalSelection }

/** What doesn't fit the view that shows is ignored: a late press skips nothing. */
export function loanProposalsReducer(state: LoanProposalsState, action: LoanProposalsAction): LoanProposalsState {
  switch (action.type) {
    case 'SELECT_PROPOSAL':
      return { type: ViewType.LoanDetail, selectedProposal: action.proposal }
    case 'CHANGE_PROPOSAL':
    case 'CHANGE_INSTALLMENTS':
      return initialLoanProposalsState
    case 'SELECT_BANK':
      if (state.type !== ViewType.LoanDetail) return state
      return { ...state, type: ViewType.BankAccountFlow, selectedBank: action.bank }
    case 'CONFIRM_BANK_ACCOUNT':
      if (state.type !== ViewType.BankAccountFlow) return state
      return { ...state, type: ViewType.LoanBankDetail, bankFormValues: action.bankFormValues }
    case 'CHANGE_BANK_ACCOUNT':
      return state.type === ViewType.LoanBankDetail ? { ...state, type: ViewType.BankAccountFlow } : state
    default:
      return state
  }
}
