import type { StepPayload } from '../StepProps'
import { OrchestratorStepStatus } from '../vocabulary'

export interface Step {
  stepName: string | null
  status: string
  statusReason: string | null
  payload: StepPayload
}

interface StepData {
  metadata?: { stepName?: string | null; status?: string | null; statusReason?: string | null } | null
  payload?: StepPayload | null
}

/** Steps and statuses that this app doesn't know yet pass as they are. */
export function parseStepData(data?: unknown): Step {
  const { metadata, payload } = (data ?? {}) as StepData
  return {
    stepName: metadata?.stepName ?? null,
    status: metadata?.status ?? OrchestratorStepStatus.PROCESSING,
    statusReason: metadata?.statusReason ?? null,
    payload: payload ?? {},
  }
}
