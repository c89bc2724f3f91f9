import {
  type FeedbackMap,
  OrchestratorContext,
  QUICK_PAY_GO_TO_PURCHASE_SUMMARY,
} from '@kuvo/shared-feature-orchestrator-flow'
import { IconName } from '@kuvo/ui-kit'
import { EventBusManager } from '@kuvo/util-event-bus'
import { use } from 'react'

export function useIdentityVerificationFeedbackMap(): FeedbackMap {
  const { applicationId } = use(OrchestratorContext)
  const onPrimaryPress = () => EventBusManager.emit(QUICK_PAY_GO_TO_PURCHASE_SUMMARY, { applicationId })
  return {
    DEFAULT: { iconName: IconName.Warning, iconColor: 'yellow', translationKey: 'default', onPrimaryPress },
    rejected: { iconName: IconName.Error, iconColor: 'red', translationKey: 'rejected', onPrimaryPress },
  }
}
