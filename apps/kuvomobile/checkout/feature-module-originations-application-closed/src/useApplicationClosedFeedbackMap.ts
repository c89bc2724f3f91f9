import {
  type FeedbackMap,
  QUICK_PAY_GO_TO_MERCHANT_PROFILE,
  QUICK_PAY_RESET_TO_HOME,
} from '@kuvo/shared-feature-orchestrator-flow'
import { IconName } from '@kuvo/ui-kit'
import { EventBusManager } from '@kuvo/util-event-bus'

/** Every way on leads back to the store of the purchase, or home. */
export function useApplicationClosedFeedbackMap(merchantSlug?: string): FeedbackMap {
  const onPrimaryPress = () =>
    merchantSlug
      ? EventBusManager.emit(QUICK_PAY_GO_TO_MERCHANT_PROFILE, { merchantSlug })
      : EventBusManager.emit(QUICK_PAY_RESET_TO_HOME)
  const rejection = { iconName: IconName.Error, iconColor: 'red', onPrimaryPress } as const
  return {
    DEFAULT: { iconName: IconName.Warning, iconColor: 'yellow', translationKey: 'default', onPrimaryPress },
    'credit-check-rejected': { ...rejection, translationKey: 'credit-check-rejected' },
    'application-expired': { ...rejection, translationKey: 'application-expired' },
  }
}
