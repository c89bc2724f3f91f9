/*
 * Reads recommended products or stores page by page and hands them out as one flat list. The two
 * exported hooks choose the adapter, the cache key and the name of the list, and usePages does the
 * paging for both. The person's key is part of each cache key, so what was read for one person
 * isn't shown to another.
 */
import { useApolloClient } from '@kuvo/data-access-graphql'
import type { ClientRecommendation } from '@kuvo/shared-hooks'
import { marketplaceCacheKeys } from '@kuvo/shared-query-cache-keys'
import { type InfiniteData, type QueryKey, useInfiniteQuery } from '@tanstack/react-query'
import { getProductRecommendations, getStoreRecommendations } from '../../services/adapters/recommendations'
import { usePersonKey } from '../usePersonKey'

type Carousel = Partial<
  Pick<
    ClientRecommendation,
    'category' | 'collectionPosition' | 'hasPagination' | 'isEnabled' | 'maxItemsToShow' | 'itemsAmountPerRequest'
  >
>

const FIVE_MINUTES = 300_000

export function useFetchProductRecommendations(carousel: Carousel) {
  const gqlClient = useApolloClient()
  const { category, collectionPosition, itemsAmountPerRequest: pageSize } = carousel
  const { data, ...query } = usePages(
    carousel,
    marketplaceCacheKeys.productRecommendations.detail(usePersonKey(), category, collectionPosition),
    (page) => getProductRecommendations({ gqlClient, category, page, pageSize }),
    ({ products }) => products,
  )
  // Stays undefined until the first page is there; an empty list still becomes an object.
  return { ...query, data: data && { products: data } }
}

export function useFetchStoreRecommendations(carousel: Carousel) {
  const gqlClient = useApolloClient()
  const { category, collectionPosition, itemsAmountPerRequest: pageSize } = carousel
  const { data, ...query } = usePages(
    carousel,
    marketplaceCacheKeys.storeRecommendations.detail(usePersonKey(), category, collectionPosition),
    (page) => getStoreRecommendations({ gqlClient, category, page, pageSize }),
    ({ stores }) => stores,
  )
  return { ...query, data: data && { stores: data } }
}

/** Reads on until there are enough items. The last page stays whole, so there may be some more. */
function usePages<Page extends { nextPage: number | null }, Item>(
  { hasPagination, isEnabled = true, maxItemsToShow }: Carousel,
  queryKey: QueryKey,
  read: (page: number) => Promise<Page>,
  itemsOf: (page: Page) => Item[] | undefined,
) {
  // A page without a list counts as empty.
  const allOf = (pages: Page[]) => pages.flatMap((page) => itemsOf(page) ?? [])
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => read(pageParam),
    initialPageParam: 0,
    getNextPageParam: (last: Page, pages: Page[]) => {
      // A limit of 0 or none at all means no limit. With 10 and pages of 4, 8 items read on and 12
      // stop.
      const isFull = Boolean(maxItemsToShow) && allOf(pages).length >= Number(maxItemsToShow)
      // Null makes hasNextPage false, which also stops fetchNext.
      return hasPagination && !isFull ? last.nextPage : null
    },
    enabled: isEnabled,
    staleTime: FIVE_MINUTES,
    gcTime: FIVE_MINUTES,
    select: ({ pages }: InfiniteData<Page, number>) => allOf(pages),
  })
  // React Query re-renders only for the fields that are read, so they are picked one by one;
  // spreading the query would subscribe to them all.
  const { data, fetchNextPage, hasNextPage, error, isError, isFetching, isFetchingNextPage, isLoading } = query
  const { isRefetching, isSuccess, refetch } = query
  const fetchNext = () => {
    // Lists may ask repeatedly while scrolling. fetchNextPage would by default cancel a refetch
    // under way, so any running fetch holds it back.
    if (!isFetching && hasNextPage) fetchNextPage()
  }
  return {
    data,
    fetchNext,
    fetchNextPage,
    hasNextPage,
    error,
    isError,
    isFetching,
    isFetchingNextPage,
    isInitialLoading: isLoading,
    isLoading,
    isRefetching,
    isSuccess,
    refetch,
  }
}
