import { ampli } from '@kuvo/data-access-analytics'
import {
  OrchestratorStepStatus,
  type StepProps,
  startIdvRef,
  useHasReturned,
  useOrchestratorSheet,
  WaitingStep,
  withStepFeedback,
} from '@kuvo/shared-feature-orchestrator-flow'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { useIdentityVerificationFeedbackMap } from './useIdentityVerificationFeedbackMap'

const namespace = 'feature-module-originations-identity-verification'

/** Hands over to the check of somebody's identity, and waits for what the server makes of it. */
function Step({ payload, processId = '' }: StepProps<{ applicationId: string }>) {
  const { t } = useTranslation(namespace)
  const { stopPolling } = useOrchestratorSheet()
  const hasReturned = useHasReturned()
  function check() {
    stopPolling()
    startIdvRef.current(payload.applicationId ?? '', processId)
  }
  const isOpen = payload.flowStepMetadata?.status === OrchestratorStepStatus.PROCESSING
  const begin = useEffectEvent(() => {
    if (isOpen) check()
  })
  useEffect(() => begin(), [])
  // Whoever gave up in the middle may go on; whoever is done waits for the decision.
  const action = isOpen && hasReturned ? { label: t('continue'), onPress: check } : undefined
  return <WaitingStep message={t('checking')} action={action} />
}
Step.displayName = 'IdentityVerificationStep'

export const IdentityVerificationStep = withStepFeedback(Step, {
  useFeedbackMap: useIdentityVerificationFeedbackMap,
  i18nNamespace: namespace,
  i18nKeyPrefix: 'identity-verification-feedback',
  onFeedbackView: (_, status) => ampli.viewScreen({ screenName: 'QUICKPAY_CHECKOUT_FEEDBACK', status }),
})
