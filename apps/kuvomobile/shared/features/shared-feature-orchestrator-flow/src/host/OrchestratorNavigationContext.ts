import { createContext, use } from 'react'
import type { StepPayload } from '../StepProps'

interface FlowNavigation {
  /** Somebody wants to leave, and may still be asked why. */
  closeRequested: boolean
  confirmFlowExit: () => void
  cancelFlowExit: () => void
  /** The steps fill the screen, instead of a sheet over it. */
  isFullScreen: boolean
  currentStepPayload: StepPayload
}

export const OrchestratorNavigationContext = createContext<FlowNavigation | undefined>(undefined)

export function useOrchestratorNavigation() {
  const navigation = use(OrchestratorNavigationContext)
  if (!navigation) {
    throw new Error('useOrchestratorNavigation must be used within an OrchestratorNavigationContext.Provider')
  }
  return navigation
}
