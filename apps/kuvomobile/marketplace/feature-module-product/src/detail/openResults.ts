import { FeatureMarketplaceRoutes as Routes } from '@kuvo/util-navigation'

type Navigation = { navigate: (group: string, target: { screen: string; params: object }) => void }

/** The shop's search with nothing left of an earlier one. */
export const openResults = (navigation: Navigation, search: { term?: string } = {}) =>
  navigation.navigate(Routes.FEATURE_MODULE_MARKETPLACE_MAIN, {
    screen: Routes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS,
    params: { isSearch: false, focusStores: false, shouldCleanState: true, ...search },
  })
