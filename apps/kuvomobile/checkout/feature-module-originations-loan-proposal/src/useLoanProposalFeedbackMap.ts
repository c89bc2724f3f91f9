import { type FeedbackMap, QUICK_PAY_RESET_TO_HOME } from '@kuvo/shared-feature-orchestrator-flow'
import { IconName } from '@kuvo/ui-kit'
import { EventBusManager } from '@kuvo/util-event-bus'
import { CheckoutRoutes } from '@kuvo/util-navigation'

const feedbackMap: FeedbackMap = {
  DEFAULT: {
    iconName: IconName.Warning,
    iconColor: 'yellow',
    translationKey: 'default',
    onPrimaryPress: () =>
      EventBusManager.emit(QUICK_PAY_RESET_TO_HOME, { screen: CheckoutRoutes.FEATURE_MODULE_CHECKOUT }),
  },
}

export const useLoanProposalFeedbackMap = () => feedbackMap
