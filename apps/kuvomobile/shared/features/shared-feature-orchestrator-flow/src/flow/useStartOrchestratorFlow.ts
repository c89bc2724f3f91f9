import { FeatureJourneyCheckoutRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { use, useCallback } from 'react'
import type { OrchestratorStepName } from '../vocabulary'
import { type FlowCallbacks, OrchestratorContext } from './OrchestratorContext'

export interface FlowStart extends FlowCallbacks {
  /** The server's process. It goes on where it stands there, whatever `initialStepKey` says. */
  processId: string
  initialStepKey: OrchestratorStepName
  initialStepPayload?: object | null
}

/** Opens the journey that leads through a purchase or a cash advance. */
export function useStartOrchestratorFlow() {
  const navigation = useKuvoNavigation()
  const { handleSuccess, handleClosed, processId, initialStepKey, initialStepPayload } = use(OrchestratorContext)
  const startOrchestratorFlow = useCallback(
    ({ initialStepPayload, ...start }: FlowStart) =>
      navigation.navigate(FeatureJourneyCheckoutRoutes.FEATURE_JOURNEY_CHECKOUT_MAIN, {
        ...start,
        initialStepData: initialStepPayload ?? {},
      }),
    [navigation],
  )
  return { startOrchestratorFlow, handleSuccess, handleClosed, processId, initialStepKey, initialStepPayload }
}
