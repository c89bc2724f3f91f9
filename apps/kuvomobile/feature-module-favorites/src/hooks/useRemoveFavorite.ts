import { useApolloClient } from '@kuvo/data-access-graphql'
import { markInTurn, tellFavorite } from '@kuvo/shared-hooks'
import { favoritesCacheKeys } from '@kuvo/shared-query-cache-keys'
import { type InfiniteData, useMutation, useQueryClient } from '@tanstack/react-query'
import { FavoritesModuleAdapters, type FavoritesPage } from '../data/favorites'
import { bringBack, hide } from './leaving'

/** Takes a product off the list, at once; a failure puts it back. */
export function useRemoveFavorite() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const queryKey = favoritesCacheKeys.favorites.all()
  const { isError, isPending, isSuccess, mutate, mutateAsync } = useMutation({
    onMutate: ({ id }: { id: string }) => hide(id),
    mutationFn: ({ id }) =>
      markInTurn({
        id,
        isFavorite: false,
        send: () => FavoritesModuleAdapters.removeFavorite({ gqlClient, productId: id }),
        show: () => {},
      }),
    onSuccess: async (_, { id }) => {
      // An answer on its way would still hold it.
      await queryClient.cancelQueries({ queryKey })
      queryClient.setQueryData<InfiniteData<FavoritesPage>>(queryKey, (entry) =>
        entry
          ? {
              ...entry,
              pages: entry.pages.map((page) => ({
                ...page,
                products: page.products?.filter((product) => product.id !== id),
              })),
            }
          : entry,
      )
      tellFavorite(queryClient, id, false)
    },
    onSettled: (_data, _error, { id }) => bringBack(id),
  })
  return { isError, isLoading: isPending, isSuccess, mutate, mutateAsync }
}
