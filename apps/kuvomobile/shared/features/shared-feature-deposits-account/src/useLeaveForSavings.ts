import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureModuleDepositsAccountRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { CommonActions } from '@react-navigation/native'

type Navigation = ReturnType<typeof useKuvoNavigation>

function journeyWith(flow: string, navigation?: Navigation): Navigation | undefined {
  if (navigation?.getState().routes.some(({ name }) => name === flow)) return navigation
  return navigation && journeyWith(flow, navigation.getParent<Navigation>())
}

/**
 * Out of a flow to the savings page's account or another of its tabs, also where a link led past it. The flow ends, or
 * the next visit would find its old screens.
 */
export function useLeaveForSavings(flow: string, screen: string = FeatureModuleDepositsAccountRoutes.HOME) {
  const navigation = useKuvoNavigation()
  return () => {
    const journey = journeyWith(flow, navigation)
    navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.DEPOSITS, { screen })
    journey?.dispatch((state) => {
      const others = state.routes.filter(({ name }) => name !== flow)
      const routes = others.length > 0 ? others : state.routes
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 })
    })
  }
}
