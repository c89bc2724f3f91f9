/*
 * Shows one carousel of recommended products. The recommendations manager is asked for this
 * screen's entries, and the first of them supplies the category and amount with which the carousel
 * queries its products.
 */
import { REMOVE_FAVORITE_MUTATION, SAVE_FAVORITE_MUTATION } from '@kuvo/feature-module-product'
import { GET_PRODUCT_RECOMMENDATIONS_QUERY } from '@kuvo/feature-module-shop-front'
import { CarouselWrapper } from '@kuvo/shared-feature-product'
import { useClientRecommendationsManager } from '@kuvo/shared-hooks'
import { FeatureMarketplaceRoutes } from '@kuvo/util-navigation'

const screenName = FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS

/** One row of products for whoever doesn't know yet what to look for. */
export function SearchCarousel() {
  const { isLoading, recommendations } = useClientRecommendationsManager({ screenName })
  // Further recommendations are ignored; a missing or empty list gives undefined.
  const first = recommendations?.[0]
  // Renders nothing while loading, so the row appears only once there is a recommendation to query
  // with.
  if (isLoading || !first) return null
  return (
    <CarouselWrapper
      isVisible
      index={0}
      item={first}
      queryIdProducts="product-recommendations"
      queryGqlProducts={GET_PRODUCT_RECOMMENDATIONS_QUERY}
      variablesProducts={{ category: first.category, itemsAmountPerRequest: first.itemsAmountPerRequest }}
      keyVariableInputProducts="getMarketplaceClientProductRecommendationsInput"
      keyVariableResponseDataProducts="getMarketplaceClientProductRecommendations"
      queryGqlAddFavoriteMutation={SAVE_FAVORITE_MUTATION}
      queryGqlRemoveFavoriteMutation={REMOVE_FAVORITE_MUTATION}
    />
  )
}
