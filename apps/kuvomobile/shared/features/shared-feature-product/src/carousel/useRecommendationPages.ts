import { useApolloClient } from '@kuvo/data-access-graphql'
import type { ClientRecommendation } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { type InfiniteData, useInfiniteQuery } from '@tanstack/react-query'
import { CACHE_TIME } from '../vocabulary'
import { getProductService, getStoreService, type RecommendationQuery } from './services'

export type Carousel = Pick<
  ClientRecommendation,
  'category' | 'collectionPosition' | 'hasPagination' | 'isEnabled' | 'itemsAmountPerRequest' | 'maxItemsToShow'
> &
  RecommendationQuery & { queryId: string; gcTime?: number }

export function useFetchProduct(carousel: Carousel) {
  const gqlClient = useApolloClient()
  const { queryGql, keyVariableInput, keyVariableResponseData, variables } = carousel
  const { items: products, ...query } = usePages(
    carousel,
    (page) => getProductService({ gqlClient, queryGql, keyVariableInput, keyVariableResponseData, variables, page }),
    (page) => page.products,
  )
  return { ...query, data: { products } }
}

export function useFetchStore(carousel: Carousel) {
  const gqlClient = useApolloClient()
  const { queryGql, keyVariableInput, keyVariableResponseData, variables, itemsAmountPerRequest: pageSize } = carousel
  const question = { gqlClient, queryGql, keyVariableInput, keyVariableResponseData, variables, pageSize }
  const { items: stores, ...query } = usePages(
    carousel,
    (page) => getStoreService({ ...question, page }),
    (page) => page.stores,
  )
  return { ...query, data: { stores } }
}

/** Reads on until there are enough items; the last page stays whole. */
function usePages<Page extends { nextPage: number | null }, Item>(
  { queryId, category, collectionPosition, isEnabled, hasPagination, maxItemsToShow, gcTime = CACHE_TIME }: Carousel,
  read: (page: number) => Promise<Page>,
  itemsOf: (page: Page) => Item[] | undefined,
) {
  const { id } = useAuth()
  const queryKey = [queryId, id, category, collectionPosition]
  const allOf = (pages: Page[]) => pages.flatMap((page) => itemsOf(page) ?? [])
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => read(pageParam),
    initialPageParam: 0,
    getNextPageParam(last: Page, pages: Page[]) {
      const isFull = maxItemsToShow > 0 && allOf(pages).length >= maxItemsToShow
      return hasPagination && !isFull ? last.nextPage : null
    },
    enabled: isEnabled,
    staleTime: gcTime,
    gcTime,
    select: ({ pages }: InfiniteData<Page, number>) => allOf(pages),
  })
  const { data: items = [], fetchNextPage, hasNextPage, isError, isFetching, isFetchingNextPage, isLoading } = query
  const fetchNext = () => {
    if (!isFetching && hasNextPage) void fetchNextPage()
  }
  const { refetch } = query
  return { queryKey, items, isError, isLoading, isFetchingNextPage, hasNextPage, fetchNext, refetch }
}
