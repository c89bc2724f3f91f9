import { getDefaultAuthToken } from '@kuvo/data-access-default-headers'
import { OrchestratorFeedbackResolver, type StepPayload } from '@kuvo/shared-feature-orchestrator-flow'
import { useTranslation } from 'react-i18next'
import { stepsMap } from '../steps/stepsMap'
import { ORCHESTRATOR_FEEDBACK_MAP } from './feedbackMap'

interface RendererProps {
  stepName: string | null
  stepPayload: StepPayload
  processId: string
}

/** A step's own screen, or what is said of one that this app doesn't know. */
export function StepRenderer({ stepName, stepPayload, processId }: RendererProps) {
  const { t } = useTranslation('feature-journey-orchestrator', { keyPrefix: 'components.orchestrator-feedback' })
  const Screen = stepName && Object.hasOwn(stepsMap, stepName) ? stepsMap[stepName] : undefined
  if (Screen) return <Screen payload={stepPayload} processId={processId} token={getDefaultAuthToken()} />
  return <OrchestratorFeedbackResolver statusTag="DEFAULT" feedbackMap={ORCHESTRATOR_FEEDBACK_MAP} translatorFn={t} />
}
