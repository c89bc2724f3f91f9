import { useApolloClient } from '@kuvo/data-access-graphql'
import { usePersonKey } from '@kuvo/shared-feature-marketplace'
import { type RecommendationCarousel, useRecommendationPages } from '@kuvo/shared-hooks'
import { marketplaceCacheKeys } from '@kuvo/shared-query-cache-keys'
import { getProductRecommendations, getStoreRecommendations } from '../recommendations'

export function useFetchProductRecommendations(carousel: RecommendationCarousel) {
  const gqlClient = useApolloClient()
  const { category, collectionPosition, itemsAmountPerRequest: pageSize } = carousel
  const { data, ...query } = useRecommendationPages(
    carousel,
    marketplaceCacheKeys.productRecommendations.detail(usePersonKey(), category, collectionPosition),
    (page) => getProductRecommendations({ gqlClient, category, page, pageSize }),
    ({ products }) => products,
  )
  return { ...query, data: data && { products: data } }
}

export function useFetchStoreRecommendations(carousel: RecommendationCarousel) {
  const gqlClient = useApolloClient()
  const { category, collectionPosition, itemsAmountPerRequest: pageSize } = carousel
  const { data, ...query } = useRecommendationPages(
    carousel,
    marketplaceCacheKeys.storeRecommendations.detail(usePersonKey(), category, collectionPosition),
    (page) => getStoreRecommendations({ gqlClient, category, page, pageSize }),
    ({ stores }) => stores,
  )
  return { ...query, data: data && { stores: data } }
}
