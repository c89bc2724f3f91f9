import {
  FeatureModuleDepositsAccountRoutes,
  FeatureJourneyAuthenticatedCfRoutes as Routes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { CommonActions } from '@react-navigation/native'

const { POCKETS } = FeatureModuleDepositsAccountRoutes

/** To the savings page's tab, also where a link led past it. The stack ends, or the next visit would find its old screens. */
export function useLeaveToPockets() {
  const navigation = useKuvoNavigation()
  return () => {
    const journey = navigation.getParent()
    navigation.navigate(Routes.DEPOSITS, { screen: POCKETS })
    journey?.dispatch((state) => {
      const routes = state.routes.filter(({ name }) => name !== POCKETS)
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 })
    })
  }
}
