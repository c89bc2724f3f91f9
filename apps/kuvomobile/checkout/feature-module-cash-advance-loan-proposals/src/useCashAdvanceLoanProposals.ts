import { advanceConfig, type CashAdvanceLoanProposal } from '@kuvo/shared-feature-cash-advance'
import {
  CashAdvanceBankOption,
  isTrial,
  OrchestratorStepName,
  type StepProps,
  useOrchestratorSheet,
} from '@kuvo/shared-feature-orchestrator-flow'
import { useReducer } from 'react'
import { useBankList } from './bank/accountData'
import type { BankFormValues } from './bank/bankForm'
import {
  initialLoanProposalsState,
  type LoanProposalsState,
  loanProposalsReducer,
  ViewType,
} from './state/loanProposalsReducer'
import type { StrategyActions } from './strategy/LoanProposalStrategy'
import { normalizeStepParams } from './strategy/normalizeStepParams'
import { resolveLoanProposalStrategy } from './strategy/resolveLoanProposalStrategy'
import type { ProposalsPayload } from './types'
import { useConfirmCashAdvance } from './useConfirmCashAdvance'

const { CASH_ADVANCE_AMOUNT, CASH_ADVANCE_AMOUNT_LOAN_SELECTION, CASH_ADVANCE_FD_FEEDBACK } = OrchestratorStepName

/** Which bank the form begins with. */
export const BANK_OPTION_TO_CODE: Record<CashAdvanceBankOption, string | undefined> = {
  [CashAdvanceBankOption.BANCOLOMBIA]: 'bancolombia',
  [CashAdvanceBankOption.OTHER]: undefined,
}

/** Whoever has chosen a plan and a bank together with the amount isn't asked for them again. */
function begin({ payload, proposals }: { payload: ProposalsPayload; proposals: CashAdvanceLoanProposal[] }) {
  const selectedProposal = proposals.find(({ tenure }) => tenure === payload.selectedTerm)
  const selectedBank = Object.values(CashAdvanceBankOption).find((bank) => bank === payload.payoutOption)
  if (!selectedProposal) return initialLoanProposalsState
  const state: LoanProposalsState = selectedBank
    ? { type: ViewType.BankAccountFlow, selectedProposal, selectedBank }
    : { type: ViewType.LoanDetail, selectedProposal }
  return state
}

/** The server may announce its offers anew, with other figures or without the chosen one. */
function withCurrent(state: LoanProposalsState, proposals: CashAdvanceLoanProposal[]): LoanProposalsState {
  if (state.type === ViewType.ProposalSelection) return state
  const selectedProposal = proposals.find(({ tenure }) => tenure === state.selectedProposal.tenure)
  return selectedProposal ? { ...state, selectedProposal } : initialLoanProposalsState
}

export function useCashAdvanceLoanProposals({ payload, processId }: StepProps & { payload: ProposalsPayload }) {
  const { showTrialStep, showEarlierStep } = useOrchestratorSheet()
  const { confirm, isLoading, isAskedAgain, error } = useConfirmCashAdvance(processId)
  const isOnPhone = isTrial(processId)
  const strategy = resolveLoanProposalStrategy(!isOnPhone)
  const params = normalizeStepParams(payload, isOnPhone ? advanceConfig() : null)
  const amount = strategy.resolveAmount({ payload, params })
  const proposals = strategy.resolveProposals({ payload, params })
  const [kept, dispatch] = useReducer(loanProposalsReducer, { payload, proposals }, begin)
  const state = withCurrent(kept, proposals)
  const banks = useBankList(payload)
  const selectedProposal = 'selectedProposal' in state ? state.selectedProposal : undefined

  const actions: StrategyActions = {
    goToBankAccountFlow: (bank) => dispatch({ type: 'SELECT_BANK', bank }),
    goToFdFeedback: (bank) => showTrialStep(CASH_ADVANCE_FD_FEEDBACK, { ...payload, bank }),
    confirmLoan(depositAccount) {
      if (isLoading || !selectedProposal) return
      const { tenure: term, monthlyAmount: installmentAmount } = selectedProposal
      confirm({ amount, term, installmentAmount, depositAccount })
    },
  }

  return {
    state,
    amount,
    proposals,
    showBrebMethod: params.showBrebMethod,
    preSelectedBankCode: 'selectedBank' in state ? BANK_OPTION_TO_CODE[state.selectedBank] : undefined,
    banks,
    isLoading,
    isAskedAgain,
    error,
    onProposalSelected: (proposal: CashAdvanceLoanProposal) => dispatch({ type: 'SELECT_PROPOSAL', proposal }),
    onChangeProposal: () => dispatch({ type: 'CHANGE_PROPOSAL' }),
    onChangeInstallments: () => dispatch({ type: 'CHANGE_INSTALLMENTS' }),
    onBankSelected: (bank: CashAdvanceBankOption) => strategy.handleBankSelected(bank, actions),
    onBankAccountConfirmed: (bankFormValues: BankFormValues) =>
      dispatch({ type: 'CONFIRM_BANK_ACCOUNT', bankFormValues }),
    onChangeBankAccount: () => dispatch({ type: 'CHANGE_BANK_ACCOUNT' }),
    onConfirm() {
      if (state.type === ViewType.LoanBankDetail) strategy.handleConfirm(state.bankFormValues, actions)
    },
    onChangeAmount() {
      if (isOnPhone) showTrialStep(CASH_ADVANCE_AMOUNT, payload)
      else showEarlierStep([CASH_ADVANCE_AMOUNT, CASH_ADVANCE_AMOUNT_LOAN_SELECTION], { selectedAmount: amount })
    },
  }
}

export type LoanProposals = ReturnType<typeof useCashAdvanceLoanProposals>
