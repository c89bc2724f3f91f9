/*
 * Gives back a press handler that first reports the screen it was pressed on, then opens the
 * marketplace's navigator at its suggestions.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { StatesScreens } from './StatesScreens'

/** From an explanation to the shop's front. */
export function useGoShopping(screenName: StatesScreens) {
  const navigation = useKuvoNavigation()
  return () => {
    ampli.selectGoShop({ screenName })
    navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN, {
      screen: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU,
    })
  }
}
