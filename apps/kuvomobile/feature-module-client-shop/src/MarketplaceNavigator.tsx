import { FavoritesScreens } from '@kuvo/feature-module-favorites'
import { FeatureMarketplaceRoutes as Routes } from '@kuvo/util-navigation'
import { Categories } from './Categories'
import { createShopStack } from './createShopStack'
import { Filters } from './Filters'
import { SearchAndResults } from './SearchAndResults'
import { SuggestionsForYou } from './SuggestionsForYou'

/** The shop for people who are logged in, with what is known of their credit. */
export const { MarketplaceNavigator, marketplaceRoutes } = createShopStack([
  [Routes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU, () => SuggestionsForYou],
  [Routes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS, () => SearchAndResults],
  [Routes.FEATURE_MODULE_MARKETPLACE_FILTERS, () => Filters],
  [Routes.FEATURE_MODULE_MARKETPLACE_CATEGORIES, () => Categories],
  [Routes.FEATURE_MODULE_FAVORITES_MAIN, () => FavoritesScreens.FavoritesScreen],
])
