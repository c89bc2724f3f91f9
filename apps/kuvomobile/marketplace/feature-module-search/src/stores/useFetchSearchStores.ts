/*
 * Fetches the stores of a search page by page and hands them out as one flat list, along with the
 * query's state. Term, sorting and filters together identify a search, so changing one of them
 * starts another query from page 0.
 */
import { useApolloClient } from '@kuvo/data-access-graphql'
import { useFetchNext } from '@kuvo/shared-hooks'
import { marketplaceCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { SearchFilter, STORE_SORTING_OPTIONS } from '@kuvo/shared-state'
import { type InfiniteData, useInfiniteQuery } from '@tanstack/react-query'
import { getSearchStores } from '../data/search'

type Page = Awaited<ReturnType<typeof getSearchStores>>

interface StoreSearch {
  term: string
  sort: STORE_SORTING_OPTIONS
  filters: SearchFilter[]
}

/**
 * Pages with hits [a, b], null and [c] become [a, b, c]. Duplicates across pages are kept.
 */
const join = ({ pages }: InfiniteData<Page, number>) => pages.flatMap(({ hits }) => hits ?? [])

/** The stores of a search, page after page; it ends with an empty one. */
export function useFetchSearchStores({ term, sort, filters }: StoreSearch) {
  const gqlClient = useApolloClient()
  // Filters enter the key as JSON, so the same filters in another order count as a different
  // search.
  const query = useInfiniteQuery({
    queryKey: marketplaceCacheKeys.searchStores.detail(term, sort, JSON.stringify(filters)),
    queryFn: ({ pageParam: page }) => getSearchStores({ gqlClient, page, sort, term, filters }),
    initialPageParam: 0,
    // A null or undefined `nextPage` ends the paging and makes `hasNextPage` false.
    getNextPageParam: ({ nextPage }: Page) => nextPage,
    select: join,
  })
  // Before the first answer, or when it failed, `data` is an empty list rather than undefined, so
  // callers can read its length straight away.
  const { data = [], hasNextPage, isFetching, fetchNextPage } = query
  return {
    data,
    error: query.error,
    fetchNext: useFetchNext(query),
    fetchNextPage,
    hasNextPage,
    isError: query.isError,
    isFetching,
    isFetchingNextPage: query.isFetchingNextPage,
    isInitialLoading: query.isLoading,
    isLoading: query.isLoading,
    isRefetching: query.isRefetching,
    isSuccess: query.isSuccess,
    refetch: query.refetch,
  }
}

/**
 * Taken from the hook's result, so it follows whatever the search returns.
 */
export type SearchStore = ReturnType<typeof useFetchSearchStores>['data'][number]
