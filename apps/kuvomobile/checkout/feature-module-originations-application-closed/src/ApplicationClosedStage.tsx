import { ampli } from '@kuvo/data-access-analytics'
import { OrchestratorFeedbackResolver, type StepProps } from '@kuvo/shared-feature-orchestrator-flow'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { useApplicationClosedFeedbackMap } from './useApplicationClosedFeedbackMap'

/** Says why there will be no credit for this purchase. */
export function ApplicationClosedStage({ payload }: Pick<StepProps, 'payload'>) {
  const { statusReason, merchantSlug } = payload.flowStepMetadata ?? {}
  const { t } = useTranslation('feature-module-originations-application-closed', {
    keyPrefix: 'application-closed-feedback',
  })
  const feedbackMap = useApplicationClosedFeedbackMap(merchantSlug)
  useEffect(() => {
    ampli.viewScreen({ screenName: 'QUICKPAY_CHECKOUT_FEEDBACK', status: statusReason })
  }, [statusReason])
  return <OrchestratorFeedbackResolver statusTag={statusReason} feedbackMap={feedbackMap} translatorFn={t} />
}
