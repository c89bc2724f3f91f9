import {
  CheckoutRoutes,
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureJourneyCheckoutRoutes,
  FeatureModuleDepositsAccountRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { CommonActions } from '@react-navigation/native'

const { DEPOSITS } = FeatureJourneyAuthenticatedCfRoutes
const { FEATURE_JOURNEY_CHECKOUT_MAIN, FEATURE_JOURNEY_CHECKOUT_PSE } = FeatureJourneyCheckoutRoutes

/** Whoever approves a payment in the middle of a purchase has yet to end it. */
const purchase: readonly string[] = [
  CheckoutRoutes.FEATURE_MODULE_CHECKOUT,
  FEATURE_JOURNEY_CHECKOUT_MAIN,
  FEATURE_JOURNEY_CHECKOUT_PSE,
]

type Navigation = ReturnType<typeof useKuvoNavigation>

/** The stack that has the savings page as a screen. Savers have it as a tab. */
function stackOf(navigation: Navigation): Navigation | undefined {
  if (navigation.getState().routeNames.includes(DEPOSITS)) return navigation
  const parent = navigation.getParent<Navigation>()
  return parent && stackOf(parent)
}

/** Leaves what somebody is doing for the savings page. Back from there never leads into it, also where a link began it. */
export function useOpenSavings(screen: string = FeatureModuleDepositsAccountRoutes.HOME) {
  const navigation = useKuvoNavigation()
  return () => {
    const stack = stackOf(navigation)
    if (!stack || stack.getState().routes.some(({ name }) => name === DEPOSITS)) {
      return navigation.navigate(DEPOSITS, { screen })
    }
    stack.dispatch((state) => {
      const last = state.routes.findLastIndex(({ name }) => purchase.includes(name))
      const kept = state.routes.slice(0, Math.max(last, 0) + 1)
      const routes = [...kept, { name: DEPOSITS, params: { screen } }]
      return CommonActions.reset({ ...state, routes, index: kept.length })
    })
  }
}
