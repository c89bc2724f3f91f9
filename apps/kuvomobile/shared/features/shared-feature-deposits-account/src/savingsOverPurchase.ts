import {
  CheckoutRoutes,
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureJourneyCheckoutRoutes,
} from '@kuvo/util-navigation'
import { CommonActions, type NavigationState } from '@react-navigation/native'

const { DEPOSITS, DEPOSITS_DURING_PURCHASE } = FeatureJourneyAuthenticatedCfRoutes
const { FEATURE_JOURNEY_CHECKOUT_MAIN, FEATURE_JOURNEY_CHECKOUT_PSE } = FeatureJourneyCheckoutRoutes

const purchase: readonly string[] = [
  CheckoutRoutes.FEATURE_MODULE_CHECKOUT,
  FEATURE_JOURNEY_CHECKOUT_MAIN,
  FEATURE_JOURNEY_CHECKOUT_PSE,
]

/**
 * Whoever looks at their savings or approves a payment in the middle of a purchase has yet to end it: the savings page
 * opens above, also where it lies below already or is a tab. A link keeps what else lies there, such as a transfer that
 * isn't sent; whoever leaves it for the page doesn't. Gives nothing when no purchase is open in this stack.
 */
export function savingsOverPurchase(stack: NavigationState, params?: object, isLeaving = false) {
  const last = stack.routes.findLastIndex(({ name }) => purchase.includes(name))
  const name = [DEPOSITS, DEPOSITS_DURING_PURCHASE].find((name) => stack.routeNames.includes(name))
  if (last < 0 || !name) return undefined
  const open = isLeaving ? stack.routes.slice(0, last + 1) : stack.routes
  const kept = open.filter((route) => route.name !== name)
  const routes = [...kept, { name, params }]
  return { ...CommonActions.reset({ ...stack, routes, index: kept.length }), target: stack.key }
}
