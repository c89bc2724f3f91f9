import { useApolloClient } from '@kuvo/data-access-graphql'
import { useFetchNext } from '@kuvo/shared-hooks'
import { favoritesCacheKeys } from '@kuvo/shared-query-cache-keys'
import { type InfiniteData, useInfiniteQuery } from '@tanstack/react-query'
import { FavoritesModuleAdapters, type FavoritesPage } from '../data/favorites'
import { useLeaving } from './leaving'

const join = ({ pages }: InfiniteData<FavoritesPage, number>) => {
  // What has moved between two pages meanwhile comes twice.
  const products = new Map(pages.flatMap((page) => page.products ?? []).map((product) => [product.id, product]))
  return [...products.values()].map((product) => ({ ...product, isFavorite: true }))
}

/** The person's favourite products, page after page, without those that are just leaving the list. */
export function useFetchFavorites() {
  const gqlClient = useApolloClient()
  const leaving = useLeaving()
  const query = useInfiniteQuery({
    queryKey: favoritesCacheKeys.favorites.all(),
    queryFn: ({ pageParam: page }) => FavoritesModuleAdapters.getFavorites({ gqlClient, page }),
    initialPageParam: 0,
    getNextPageParam: ({ nextPage }: FavoritesPage) => nextPage,
    select: join,
  })
  const { data = [], error, isError, isSuccess, isLoading, isFetching, isFetchingNextPage, isRefetching } = query
  const { hasNextPage, fetchNextPage, refetch } = query
  return {
    data: data.filter(({ id }) => !leaving.includes(id)),
    error,
    isError,
    isSuccess,
    isLoading,
    isInitialLoading: isLoading,
    isFetching,
    isFetchingNextPage,
    isRefetching,
    hasNextPage,
    fetchNextPage,
    refetch,
    fetchNext: useFetchNext(query),
  }
}
