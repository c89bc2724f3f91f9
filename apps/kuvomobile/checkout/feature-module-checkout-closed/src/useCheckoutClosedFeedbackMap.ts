import { type FeedbackMap, QUICK_PAY_RESET_TO_HOME } from '@kuvo/shared-feature-orchestrator-flow'
import { IconName } from '@kuvo/ui-kit'
import { EventBusManager } from '@kuvo/util-event-bus'
import { CheckoutRoutes } from '@kuvo/util-navigation'

const onPrimaryPress = () =>
  EventBusManager.emit(QUICK_PAY_RESET_TO_HOME, { screen: CheckoutRoutes.FEATURE_MODULE_CHECKOUT })

const warning = (translationKey: string) =>
  ({ iconName: IconName.Warning, iconColor: 'yellow', translationKey, onPrimaryPress }) as const
const error = (translationKey: string) =>
  ({ iconName: IconName.Error, iconColor: 'red', translationKey, onPrimaryPress }) as const

const feedbackMap: FeedbackMap = {
  DEFAULT: warning('default'),
  'checkout-closed-not-eligible': error('checkout-closed-not-eligible'),
  'no-payment-method-available': error('no-payment-method-available'),
  'checkout-closed-timeout': error('checkout-closed-timeout'),
  'checkout-closed-amount-too-high': warning('checkout-closed-amount-too-high'),
  'checkout-closed-amount-too-low': warning('checkout-closed-amount-too-low'),
  'checkout-closed-insufficient-cupo': warning('checkout-closed-insufficient-cupo'),
  'checkout-closed-merchant-unavailable': error('checkout-closed-merchant-unavailable'),
  'checkout-closed-user-exit': warning('checkout-closed-user-exit'),
  'checkout-closed-unavailable': error('checkout-closed-unavailable'),
  'checkout-closed-unhandled-reason': warning('checkout-closed-unhandled-reason'),
}

/** Every way on leads back to the cart. */
export const useCheckoutClosedFeedbackMap = () => feedbackMap
