import { OrchestratorStepName } from '@kuvo/shared-feature-orchestrator-flow'

const { SELECT_PAYMENT_METHOD, SELECT_LOAN_PROPOSAL, CASH_ADVANCE_LOAN_PROPOSALS } = OrchestratorStepName

/** These ask by themselves why somebody leaves. For all others the journey does. */
export const stepsThatAskWhy: readonly string[] = [
  SELECT_PAYMENT_METHOD,
  SELECT_LOAN_PROPOSAL,
  CASH_ADVANCE_LOAN_PROPOSALS,
]
