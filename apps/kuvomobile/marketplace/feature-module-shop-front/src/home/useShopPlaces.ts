import { openInShop } from '@kuvo/shared-hooks'
import { FeatureMarketplaceRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'

/** Where a home leads in the shop. */
export function useShopPlaces() {
  const navigation = useKuvoNavigation()
  const open = (screen: string, params?: object) => openInShop(navigation, screen, params)
  const openResults = (params: object) =>
    open(Routes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS, { shouldCleanState: true, filters: [], ...params })
  return {
    openFront: () => open(Routes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU),
    openSearch: () => openResults({ isSearch: true }),
    openStores: () => openResults({ isSearch: false, focusStores: true }),
    openCategories: () => open(Routes.FEATURE_MODULE_MARKETPLACE_CATEGORIES),
    openFilters: () => open(Routes.FEATURE_MODULE_MARKETPLACE_FILTERS, { purpose: 'exploring' }),
    openProduct: (productId: string) => open(Routes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL, { productId }),
  }
}
