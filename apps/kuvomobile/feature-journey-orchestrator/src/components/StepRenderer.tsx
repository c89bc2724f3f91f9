import { getDefaultAuthToken } from '@kuvo/data-access-default-headers'
import { OrchestratorFeedbackResolver, type StepPayload } from '@kuvo/shared-feature-orchestrator-flow'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { stepsMap } from '../steps/stepsMap'
import type { StepScreen } from '../steps/types'
import { ORCHESTRATOR_FEEDBACK_MAP } from './feedbackMap'
import { LoadingFallback } from './LoadingFallback'

interface RendererProps {
  stepName: string | null
  stepPayload: StepPayload
  processId: string
}

/** A step's own screen, or what is said of one that this app doesn't know. */
export function StepRenderer({ stepName, stepPayload, processId }: RendererProps) {
  const { t } = useTranslation('feature-journey-orchestrator', { keyPrefix: 'components.orchestrator-feedback' })
  const Screen = stepName && Object.hasOwn(stepsMap, stepName) ? stepsMap[stepName] : undefined
  const isRead = useIsRead(Screen)
  if (Screen && !isRead) return <LoadingFallback />
  if (Screen) return <Screen payload={stepPayload} processId={processId} token={getDefaultAuthToken()} />
  return <OrchestratorFeedbackResolver statusTag="DEFAULT" feedbackMap={ORCHESTRATOR_FEEDBACK_MAP} translatorFn={t} />
}

const known = new WeakSet<StepScreen>()

/** Until a step's code is there it would draw nothing. One that can't be read tells so itself. */
function useIsRead(Screen: StepScreen | undefined) {
  // Memoised, it would be asked once.
  'use no memo'
  const [, setReads] = useState(0)
  useEffect(() => {
    if (!Screen?.read || known.has(Screen)) return
    void Screen.read().then(() => {
      known.add(Screen)
      setReads((before) => before + 1)
    })
  }, [Screen])
  return !Screen?.read || known.has(Screen)
}
