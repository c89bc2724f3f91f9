import type { Flow } from './OrchestratorContext'

/** Who pays at a shop's till, by its code, has no cart to go back to. */
export const isAtTill = ({ initialStepPayload }: Pick<Flow, 'initialStepPayload'>) =>
  'qrTransactionId' in initialStepPayload || 'isAtTill' in initialStepPayload
