/*
 * Shows the marketplace categories and turns a pressed term into a visit to the search results in
 * the marketplace tab.
 */
import { MarketplaceScreens, type SearchTermPressParams } from '@kuvo/feature-module-marketplace'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'

export function Categories() {
  const navigation = useKuvoNavigation()
  // Takes just the filters from the term; without them an empty list is sent.
  const search = ({ filters = [] }: Partial<SearchTermPressParams>) =>
    navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN, {
      screen: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS,
      params: { isSearch: false, focusStores: false, shouldCleanState: true, filters },
    })
  return <MarketplaceScreens.Categories useSafeArea onSearchTermPress={search} />
}
