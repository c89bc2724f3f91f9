import { useApolloClient } from '@kuvo/data-access-graphql'
import { type ClientRecommendation, useRecommendationPages } from '@kuvo/shared-hooks'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useAuth } from '@kuvo/shared-state'
import { getProductRecommendations } from '../../data/products'

type Carousel = Pick<
  ClientRecommendation,
  'category' | 'collectionPosition' | 'hasPagination' | 'isEnabled' | 'maxItemsToShow' | 'itemsAmountPerRequest'
>

export function useFetchProductRecommendations(carousel: Carousel) {
  const gqlClient = useApolloClient()
  const { id } = useAuth()
  const { category, collectionPosition, itemsAmountPerRequest: pageSize } = carousel
  const { data: products = [], ...query } = useRecommendationPages(
    carousel,
    [...checkoutCacheKeys.productRecommendations.all(), id, category, collectionPosition],
    (page) => getProductRecommendations({ gqlClient, category, page, pageSize }),
    (page) => page.products,
  )
  return { ...query, data: { products } }
}
