import { type FeedbackMap, QUICK_PAY_RESET_TO_HOME } from '@kuvo/shared-feature-orchestrator-flow'
import { IconName } from '@kuvo/ui-kit'
import { EventBusManager } from '@kuvo/util-event-bus'
import { CheckoutRoutes } from '@kuvo/util-navigation'

const goToCart = () => EventBusManager.emit(QUICK_PAY_RESET_TO_HOME, { screen: CheckoutRoutes.FEATURE_MODULE_CHECKOUT })
const goHome = () => EventBusManager.emit(QUICK_PAY_RESET_TO_HOME)

const warning = (translationKey: string) =>
  ({ iconName: IconName.Warning, iconColor: 'yellow', translationKey, onPrimaryPress: goToCart }) as const
const error = (translationKey: string) =>
  ({ iconName: IconName.Error, iconColor: 'red', translationKey, onPrimaryPress: goToCart }) as const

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

const feedbackMapAtTill = Object.fromEntries(
  Object.entries(feedbackMap).map(([reason, entry]) => [reason, { ...entry, onPrimaryPress: goHome }]),
) as FeedbackMap

/** Every way on leads back to the cart, or home where there is none. */
export const useCheckoutClosedFeedbackMap = (isAtTill = false) => (isAtTill ? feedbackMapAtTill : feedbackMap)
