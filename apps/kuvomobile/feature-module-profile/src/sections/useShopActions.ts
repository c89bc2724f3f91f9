import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureMarketplaceRoutes,
  FeatureProfileRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { NavigationContainerRefContext } from '@react-navigation/native'
import { use } from 'react'
import { PROFILE_EVENTS } from './PROFILE_EVENTS'

/** What was bought, and what one would like to buy. */
export function useShopActions() {
  const navigation = useKuvoNavigation()
  const container = use(NavigationContainerRefContext)
  return {
    openPurchases() {
      PROFILE_EVENTS.AMPLI_SELECT_MY_PURCHASES()
      navigation.navigate(FeatureProfileRoutes.FEATURE_MODULE_PURCHASES)
    },
    openFavorites() {
      PROFILE_EVENTS.AMPLI_SELECT_ALL_FAVORITES()
      navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN, {
        screen: FeatureMarketplaceRoutes.FEATURE_MODULE_FAVORITES_MAIN,
        params: {
          ampliParams: { shouldNotFireEvent: true },
          // The profile may have left the screen by then. Opened over the favourites, its own way back would lead there.
          onBack() {
            container?.navigate(FeatureJourneyAuthenticatedCfRoutes.HOME)
            container?.navigate(FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN)
          },
        },
      })
    },
  }
}
