import { createContext } from 'react'

export interface FlowCallbacks {
  /** Told as soon as the purchase or the loan is approved. The journey stays open then, and leads on by itself. */
  onSuccess?: () => void
  /** Told as soon as the server has closed the process. The journey says why, and leads on by itself. */
  onClosed?: () => void
  /** Told when somebody has left in the middle. The process waits for them. */
  onAbandoned?: () => void
}

export interface Flow extends Pick<FlowCallbacks, 'onAbandoned'> {
  processId: string
  setProcessId: (id: string) => void
  /** The application that came of it, once the server has named one. */
  applicationId: string
  setApplicationId: (id: string) => void
  handleSuccess: () => void
  handleClosed: () => void
  /** With what a process begins that the server knows nothing of yet. */
  initialStepKey: string
  initialStepPayload: object
  /** True until it is known whether there is a process to take up again. */
  isLookingUp: boolean
}

/** Whoever only starts flows reads it without a provider. */
export const OrchestratorContext = createContext<Flow>({
  processId: '',
  setProcessId: () => {},
  applicationId: '',
  setApplicationId: () => {},
  handleSuccess: () => {},
  handleClosed: () => {},
  initialStepKey: '',
  initialStepPayload: {},
  isLookingUp: false,
})
