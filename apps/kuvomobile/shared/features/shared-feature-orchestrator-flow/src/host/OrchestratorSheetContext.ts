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
  /** Whether the process lends money, and buys nothing. */
  isAdvance: boolean
  /**
   * Shows the first of these steps that there has been, to choose anew, with what was chosen there. What the server says
   * next goes over it.
   */
  showEarlierStep: (stepNames: OrchestratorStepName[], chosen?: object) => void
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
  isAdvance: false,
  showEarlierStep: () => {},
  setOnBack: () => {},
  showTrialStep: () => {},
})

export const useOrchestratorSheet = () => use(OrchestratorSheetContext)
