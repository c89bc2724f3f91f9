import { type ComponentType, useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import type { StepProps } from '../StepProps'
import { OrchestratorStepStatus } from '../vocabulary'
import { OrchestratorFeedbackResolver } from './OrchestratorFeedbackResolver'
import type { FeedbackOptions } from './types'

const { REJECTED, FAILED, CANCELLED, EXPIRED } = OrchestratorStepStatus

/** With these a step is over, and says why instead of showing itself. */
export const FEEDBACK_STATUSES: ReadonlySet<string> = new Set([REJECTED, FAILED, CANCELLED, EXPIRED])

export function withStepFeedback<Props extends Pick<StepProps, 'payload'>>(
  Step: ComponentType<Props>,
  { useFeedbackMap, i18nNamespace, i18nKeyPrefix, onFeedbackView }: FeedbackOptions,
) {
  function StepWithFeedback(props: Props) {
    const { status, statusReason } = props.payload?.flowStepMetadata ?? {}
    const { t } = useTranslation(i18nNamespace, { keyPrefix: i18nKeyPrefix })
    const feedbackMap = useFeedbackMap()
    const isOver = status !== undefined && FEEDBACK_STATUSES.has(status)
    useEffect(() => {
      if (isOver) onFeedbackView?.(status, statusReason)
    }, [isOver, status, statusReason])

    if (!isOver) return <Step {...props} />
    return <OrchestratorFeedbackResolver statusTag={statusReason} feedbackMap={feedbackMap} translatorFn={t} />
  }
  StepWithFeedback.displayName = `withStepFeedback(${Step.displayName || Step.name || 'Component'})`
  return StepWithFeedback
}
