import {
  type FeedbackMap,
  OrchestratorContext,
  QUICK_PAY_GO_TO_PURCHASE_SUMMARY,
  QUICK_PAY_RESET_TO_HOME,
  useOrchestratorSheet,
} from '@kuvo/shared-feature-orchestrator-flow'
import { IconName } from '@kuvo/ui-kit'
import { EventBusManager } from '@kuvo/util-event-bus'
import { use } from 'react'

export function useIdentityVerificationFeedbackMap(): FeedbackMap {
  const { applicationId } = use(OrchestratorContext)
  const { isAdvance } = useOrchestratorSheet()
  if (isAdvance) {
    const goHome = () => EventBusManager.emit(QUICK_PAY_RESET_TO_HOME)
    return {
      DEFAULT: { iconName: IconName.Error, iconColor: 'red', translationKey: 'advance', onPrimaryPress: goHome },
    }
  }
  const onPrimaryPress = () => EventBusManager.emit(QUICK_PAY_GO_TO_PURCHASE_SUMMARY, { applicationId })
  return {
    DEFAULT: { iconName: IconName.Warning, iconColor: 'yellow', translationKey: 'default', onPrimaryPress },
    rejected: { iconName: IconName.Error, iconColor: 'red', translationKey: 'rejected', onPrimaryPress },
  }
}
