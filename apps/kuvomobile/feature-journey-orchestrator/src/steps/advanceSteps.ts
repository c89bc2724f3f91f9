import { OrchestratorStepName } from '@kuvo/shared-feature-orchestrator-flow'
import { StartedAdvance } from './StartedAdvance'
import type { StepsMap } from './types'

/** Of a cash advance, and the check of somebody's phone. */
export const advanceSteps: StepsMap = {
  [OrchestratorStepName.CASH_ADVANCE_REGISTER_DEVICE_CONTEXT]: StartedAdvance,
  [OrchestratorStepName.CASH_ADVANCE_AMOUNT]: StartedAdvance,
}
