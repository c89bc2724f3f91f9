import { type FeedbackMap, QUICK_PAY_RESET_TO_HOME } from '@kuvo/shared-feature-orchestrator-flow'
import { IconName } from '@kuvo/ui-icons'
import { EventBusManager } from '@kuvo/util-event-bus'

const goHome = () => EventBusManager.emit(QUICK_PAY_RESET_TO_HOME)
const warning = { iconName: IconName.Warning, iconColor: 'yellow', onPrimaryPress: goHome } as const

/** For what no step of this app can show. */
export const ORCHESTRATOR_FEEDBACK_MAP: FeedbackMap = {
  DEFAULT: { ...warning, translationKey: 'default' },
  'in-app-origination-is-disabled': {
    ...warning,
    translationKey: 'in-app-origination-is-disabled',
  },
  'ally-is-disabled-to-originate': {
    iconName: IconName.Error,
    iconColor: 'neutral',
    translationKey: 'ally-is-disabled-to-originate',
    onPrimaryPress: goHome,
  },
  'requested-amount-was-greater-than-maximum': {
    ...warning,
    translationKey: 'requested-amount-was-greater-than-maximum',
  },
  'requested-amount-was-less-than-minimum': {
    ...warning,
    translationKey: 'requested-amount-was-less-than-minimum',
  },
}
