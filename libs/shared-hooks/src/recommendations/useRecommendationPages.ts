import { type InfiniteData, type QueryKey, useInfiniteQuery } from '@tanstack/react-query'
import { useFetchNext } from '../useFetchNext'
import type { ClientRecommendation } from './clientRecommendationSchema'

export type RecommendationCarousel = Partial<
  Pick<
    ClientRecommendation,
    'category' | 'collectionPosition' | 'hasPagination' | 'isEnabled' | 'maxItemsToShow' | 'itemsAmountPerRequest'
  >
>

const FIVE_MINUTES = 300_000

/** Reads on until there are enough items. The last page stays whole, so there may be some more. */
export function useRecommendationPages<Page extends { nextPage: number | null }, Item>(
  { hasPagination, isEnabled = true, maxItemsToShow }: RecommendationCarousel,
  queryKey: QueryKey,
  read: (page: number) => Promise<Page>,
  itemsOf: (page: Page) => Item[] | undefined,
) {
  const allOf = (pages: Page[]) => pages.flatMap((page) => itemsOf(page) ?? [])
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => read(pageParam),
    initialPageParam: 0,
    getNextPageParam: (last: Page, pages: Page[]) => {
      const isFull = Boolean(maxItemsToShow) && allOf(pages).length >= Number(maxItemsToShow)
      return hasPagination && !isFull ? last.nextPage : null
    },
    enabled: isEnabled,
    staleTime: FIVE_MINUTES,
    gcTime: FIVE_MINUTES,
    select: ({ pages }: InfiniteData<Page, number>) => allOf(pages),
  })
  const { data, fetchNextPage, hasNextPage, error, isError, isFetching, isFetchingNextPage, isLoading } = query
  const { isRefetching, isSuccess, refetch } = query
  return {
    data,
    fetchNext: useFetchNext(query),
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
