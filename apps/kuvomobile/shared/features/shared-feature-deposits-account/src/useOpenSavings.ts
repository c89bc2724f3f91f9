import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureModuleDepositsAccountRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { CommonActions } from '@react-navigation/native'

const { DEPOSITS } = FeatureJourneyAuthenticatedCfRoutes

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
      const routes = [...state.routes.slice(0, 1), { name: DEPOSITS, params: { screen } }]
      return CommonActions.reset({ ...state, routes, index: 1 })
    })
  }
}
