/*
 * Turns each destination in the shop into one navigation call, so callers needn't know how the
 * routes are nested. openInShop names a screen inside the marketplace's main route, while the
 * categories are a route reached directly.
 */
import { FeatureMarketplaceRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'

/** Where a home leads in the shop. */
export function useShopPlaces() {
  const navigation = useKuvoNavigation()
  const openInShop = (screen: string, params?: object) =>
    navigation.navigate(Routes.FEATURE_MODULE_MARKETPLACE_MAIN, { screen, params })
  // Both result views start clean and without filters; params are spread last, so they would win
  // over these defaults.
  const openResults = (params: object) =>
    openInShop(Routes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS, { shouldCleanState: true, filters: [], ...params })
  return {
    openFront: () => openInShop(Routes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU),
    openSearch: () => openResults({ isSearch: true }),
    openStores: () => openResults({ isSearch: false, focusStores: true }),
    openCategories: () => navigation.navigate(Routes.FEATURE_MODULE_MARKETPLACE_CATEGORIES),
    openFilters: () => openInShop(Routes.FEATURE_MODULE_MARKETPLACE_FILTERS),
    openProduct: (productId: string) => openInShop(Routes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL, { productId }),
  }
}
