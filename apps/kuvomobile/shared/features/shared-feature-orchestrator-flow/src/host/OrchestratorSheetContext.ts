import { createContext, use } from 'react'
import { type OrchestratorStepName, SHARED_STEPS_DATA_KEY } from '../vocabulary'

interface SheetServices {
  dismissSheet: () => void
  startIdvProcess: (applicationId: string, processId: string) => void
  stopPolling: () => void
  /**
   * Asks the server where the process stands, and answers whether it has gone on from the step that shows. Whoever got
   * no answer looks here before sending anything again. It rejects when nobody can tell.
   */
  lookAgain: () => Promise<boolean>
  /** By which a step tells that the server has spoken again, also when it is the same step. */
  latestMessageId?: string
  /** How many ways to pay there were to choose from, if somebody has chosen. */
  paymentMethodsCount: number
  /** Shows a step again that lies behind, to choose anew. What the server says next goes over it. */
  showEarlierStep: (...stepNames: OrchestratorStepName[]) => void
  /** A step with several views puts here what the header's way back does. */
  setOnBack: (onBack: (() => void) | undefined) => void
  /** In a trial there is no server to lead on: the step says itself which one comes next. */
  showTrialStep: (stepName: OrchestratorStepName, payload?: object) => void
}

export const OrchestratorSheetContext = createContext<SheetServices>({
  dismissSheet: () => {},
  startIdvProcess: () => {},
  stopPolling: () => {},
  lookAgain: async () => false,
  [SHARED_STEPS_DATA_KEY.PaymentMethodsCount]: 0,
  showEarlierStep: () => {},
  setOnBack: () => {},
  showTrialStep: () => {},
})

export const useOrchestratorSheet = () => use(OrchestratorSheetContext)
