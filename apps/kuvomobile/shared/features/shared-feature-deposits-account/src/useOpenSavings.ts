import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureModuleDepositsAccountRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { CommonActions } from '@react-navigation/native'
import { savingsOverPurchase } from './savingsOverPurchase'

const { DEPOSITS, DEPOSITS_DURING_PURCHASE } = FeatureJourneyAuthenticatedCfRoutes

type Navigation = ReturnType<typeof useKuvoNavigation>

/** The stack that has the savings page as a screen. Savers have it as a tab, and above a purchase. */
function stackOf(navigation: Navigation): Navigation | undefined {
  const { routeNames } = navigation.getState()
  if (routeNames.includes(DEPOSITS) || routeNames.includes(DEPOSITS_DURING_PURCHASE)) return navigation
  const parent = navigation.getParent<Navigation>()
  return parent && stackOf(parent)
}

/**
 * Leaves what somebody is doing for the savings page. Back from there never leads into it, also where a link began it,
 * but to a purchase that isn't over.
 */
export function useOpenSavings(screen: string = FeatureModuleDepositsAccountRoutes.HOME) {
  const navigation = useKuvoNavigation()
  return () => {
    const stack = stackOf(navigation)
    const overPurchase = stack && savingsOverPurchase(stack.getState(), { screen }, true)
    if (overPurchase) return stack.dispatch(overPurchase)
    const { routeNames = [], routes = [] } = stack?.getState() ?? {}
    if (!stack || !routeNames.includes(DEPOSITS) || routes.some(({ name }) => name === DEPOSITS)) {
      return navigation.navigate(DEPOSITS, { screen })
    }
    stack.dispatch((state) => {
      const routes = [...state.routes.slice(0, 1), { name: DEPOSITS, params: { screen } }]
      return CommonActions.reset({ ...state, routes, index: 1 })
    })
  }
}
