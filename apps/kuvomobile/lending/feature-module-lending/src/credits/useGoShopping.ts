import { ampli } from '@kuvo/data-access-analytics'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'

const { FEATURE_MODULE_MARKETPLACE_MAIN, FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU } = FeatureMarketplaceRoutes

/** For whoever can pay at once, and not by credit. */
export function useGoShopping() {
  const navigation = useKuvoNavigation()
  return () => {
    ampli.selectGoShop()
    navigation.navigate(FEATURE_MODULE_MARKETPLACE_MAIN, { screen: FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU })
  }
}
