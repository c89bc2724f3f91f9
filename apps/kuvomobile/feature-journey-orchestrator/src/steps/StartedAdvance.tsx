import {
  isTrial,
  OrchestratorFeedbackResolver,
  QUICK_PAY_RESET_TO_HOME,
  type StepProps,
} from '@kuvo/shared-feature-orchestrator-flow'
import { IconName } from '@kuvo/ui-kit'
import { EventBusManager } from '@kuvo/util-event-bus'
import { useTranslation } from 'react-i18next'

/** Stands where the steps of a cash advance will be, and says what became of it so far. */
export function StartedAdvance({ processId }: StepProps) {
  const { t } = useTranslation('feature-journey-orchestrator', { keyPrefix: 'startedAdvance' })
  const entry = {
    iconName: IconName.Info,
    iconColor: 'kuvo',
    translationKey: isTrial(processId) ? 'trial' : 'application',
    onPrimaryPress: () => EventBusManager.emit(QUICK_PAY_RESET_TO_HOME),
  } as const
  return <OrchestratorFeedbackResolver feedbackMap={{ DEFAULT: entry }} translatorFn={t} />
}
