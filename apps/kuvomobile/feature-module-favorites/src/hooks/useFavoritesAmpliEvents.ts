import { ampli } from '@kuvo/data-access-analytics'
import { FeatureMarketplaceRoutes } from '@kuvo/util-navigation'

const screenName = 'FEATURE_MODULE_FAVORITES'

const events = {
  AMPLI_VIEW_SCREEN: ({ totalFavoriteItems = 0 }: { totalFavoriteItems?: number } = {}) =>
    ampli?.viewScreen?.({ screenName, totalFavoriteItems }),
  AMPLI_VIEW_ERROR_SCREEN: ({ error }: { error: string }) => ampli?.viewScreen?.({ screenName, error }),
  AMPLI_SELECT_EXPLORE_PRODUCTS: () =>
    ampli?.selectExploreProducts?.({ screenName: FeatureMarketplaceRoutes.FEATURE_MODULE_FAVORITES_MAIN }),
}

export const useFavoritesAmpliEvents = () => events
