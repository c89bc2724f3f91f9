import { OrchestratorStepName } from '@kuvo/shared-feature-orchestrator-flow'

const { SELECT_PAYMENT_METHOD, SELECT_LOAN_PROPOSAL } = OrchestratorStepName
const { CASH_ADVANCE_AMOUNT, CASH_ADVANCE_AMOUNT_LOAN_SELECTION } = OrchestratorStepName
const { CASH_ADVANCE_LOAN_PROPOSALS, CASH_ADVANCE_LOAN_ACCEPTANCE } = OrchestratorStepName

/** These ask by themselves why somebody leaves, or have nothing to ask. For all others the journey does. */
export const stepsThatAskWhy: readonly string[] = [
  SELECT_PAYMENT_METHOD,
  SELECT_LOAN_PROPOSAL,
  CASH_ADVANCE_AMOUNT,
  CASH_ADVANCE_AMOUNT_LOAN_SELECTION,
  CASH_ADVANCE_LOAN_PROPOSALS,
  CASH_ADVANCE_LOAN_ACCEPTANCE,
]
