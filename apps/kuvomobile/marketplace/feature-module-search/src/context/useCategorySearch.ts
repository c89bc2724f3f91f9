import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { SearchTermPressParams } from '../vocabulary/search'

/** From a category to what the shop has in it. */
export function useCategorySearch() {
  const navigation = useKuvoNavigation()
  return ({ filters = [] }: Partial<SearchTermPressParams>) =>
    navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN, {
      screen: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS,
      params: { isSearch: false, focusStores: false, shouldCleanState: true, filters },
    })
}
