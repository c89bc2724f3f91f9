import { useApolloClient } from '@kuvo/data-access-graphql'
import { usePersonKey } from '@kuvo/shared-feature-marketplace'
import { useFetchNext } from '@kuvo/shared-hooks'
import { marketplaceCacheKeys } from '@kuvo/shared-query-cache-keys'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { type InfiniteData, useInfiniteQuery } from '@tanstack/react-query'
import { getSuggestionsForYouStores } from '../data/recommendations'

type Page = Awaited<ReturnType<typeof getSuggestionsForYouStores>>

const freshFor = timeToMilliseconds(5, TIME_UNIT.minute)

/** The stores of one numbered row; it ends with an empty page. */
export function useFetchSuggestionsForYouStores({
  rowNumber,
  enabled = true,
}: {
  rowNumber: number
  enabled?: boolean
}) {
  const gqlClient = useApolloClient()
  const query = useInfiniteQuery({
    queryKey: marketplaceCacheKeys.suggestionsForYouStores.detail(rowNumber, usePersonKey()),
    queryFn: ({ pageParam: page }) => getSuggestionsForYouStores({ gqlClient, rowNumber, page }),
    initialPageParam: 0,
    getNextPageParam: ({ nextPage }: Page) => nextPage,
    enabled,
    staleTime: freshFor,
    gcTime: freshFor,
    select: ({ pages }: InfiniteData<Page, number>) => pages.flatMap(({ stores }) => stores ?? []),
  })
  const { data: stores = [], isError, isFetchingNextPage, isLoading } = query
  const fetchNext = useFetchNext(query)
  return {
    stores,
    isLoading,
    isError,
    isFetchingNextPage,
    fetchNext() {
      if (!isError) fetchNext()
    },
  }
}
