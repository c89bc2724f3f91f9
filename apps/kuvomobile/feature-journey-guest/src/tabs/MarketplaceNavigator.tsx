/*
 * Builds the guest's shop stack from the shared one, adding suggestions, results and filters of
 * its own.
 */
import { createShopStack } from '@kuvo/feature-module-client-shop'
import { FeatureMarketplaceRoutes as Routes } from '@kuvo/util-navigation'
import { GuestScreens } from '../GuestScreens'
import { Filters } from '../shop/Filters'
import { SearchResults } from '../shop/SearchResults'

/**
 * The screens are given as functions, so loading this module doesn't yet read `GuestScreens`.
 */
export const { MarketplaceNavigator, marketplaceRoutes } = createShopStack([
  [Routes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU, () => GuestScreens.SuggestionsForYou],
  [Routes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS, () => SearchResults],
  [Routes.FEATURE_MODULE_MARKETPLACE_FILTERS, () => Filters],
])
