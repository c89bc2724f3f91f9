import { PhoneValidationEvents } from '@kuvo/feature-identity-verification'
import {
  OrchestratorStepStatus,
  type StepPayload,
  startPhoneValidationRef,
  useHasReturned,
  WaitingStep,
} from '@kuvo/shared-feature-orchestrator-flow'
import { EventBusManager } from '@kuvo/util-event-bus'
import { useEffect, useEffectEvent, useRef } from 'react'
import { useTranslation } from 'react-i18next'

export type PhoneValidationStagePayload = StepPayload<{
  /** The check to run. */
  applicationId: string
  obfuscatedPhoneNumber: string
}>

/** Hands over to the check of somebody's phone, and waits for what the server makes of it. */
export function PhoneValidationStage({ payload }: { payload: PhoneValidationStagePayload }) {
  const { t } = useTranslation('feature-module-checkout-phone-validation')
  const hasReturned = useHasReturned()
  const hasStarted = useRef(false)
  const { applicationId: cellphoneValidationId = '', obfuscatedPhoneNumber, flowStepMetadata } = payload
  const isDone = flowStepMetadata?.status === OrchestratorStepStatus.SUCCESS

  function start() {
    hasStarted.current = true
    startPhoneValidationRef.current()
    EventBusManager.emit(PhoneValidationEvents.START_PHONE_VALIDATION, { cellphoneValidationId, obfuscatedPhoneNumber })
  }
  const begin = useEffectEvent(() => {
    if (!isDone && !hasStarted.current) start()
  })
  useEffect(() => begin(), [isDone, cellphoneValidationId])

  // Whoever gave up in the middle may go on; whoever is done waits for the next step.
  const action = !isDone && hasReturned ? { label: t('continue'), onPress: start } : undefined
  return <WaitingStep message={t('checking')} action={action} />
}
