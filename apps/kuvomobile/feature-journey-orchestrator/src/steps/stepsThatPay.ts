import { OrchestratorStepName } from '@kuvo/shared-feature-orchestrator-flow'

/** Here somebody decides to pay for a purchase. */
export const stepsThatPay: readonly string[] = [
  OrchestratorStepName.SELECT_PAYMENT_METHOD,
  OrchestratorStepName.SELECT_LOAN_PROPOSAL,
]
