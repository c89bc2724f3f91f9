import { ampli } from '@kuvo/data-access-analytics'
import {
  type FeedbackMap,
  QUICK_PAY_RESET_TO_HOME,
  type StepProps,
  withStepFeedback,
} from '@kuvo/shared-feature-orchestrator-flow'
import { IconName } from '@kuvo/ui-icons'
import { EventBusManager } from '@kuvo/util-event-bus'
import type { ComponentType } from 'react'

const onPrimaryPress = () => EventBusManager.emit(QUICK_PAY_RESET_TO_HOME)

const feedbackMap: FeedbackMap = {
  DEFAULT: { iconName: IconName.Warning, iconColor: 'yellow', translationKey: 'default', onPrimaryPress },
  'not-verified': { iconName: IconName.Error, iconColor: 'red', translationKey: 'not-verified', onPrimaryPress },
}

/** A cash advance that the server closes before there is a loan says so, at whichever step it stands. */
export const withAdvanceFeedback = (Step: ComponentType<StepProps>) =>
  withStepFeedback(Step, {
    useFeedbackMap: () => feedbackMap,
    i18nNamespace: 'feature-journey-orchestrator',
    i18nKeyPrefix: 'components.cash-advance-feedback',
    onFeedbackView: (_, status) => ampli.viewScreen({ screenName: 'QUICKPAY_CHECKOUT_FEEDBACK', status }),
  })
