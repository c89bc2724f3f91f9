import { useApolloClient } from '@kuvo/data-access-graphql'
import { RemoveFavoriteProductDocument, SaveFavoriteProductDocument } from '@kuvo/shared-bff-util-documents'
import { markInTurn, tellFavorite } from '@kuvo/shared-hooks'
import { type QueryKey, useMutation, useQueryClient } from '@tanstack/react-query'
import { type Mark, markInPages } from './markInPages'
import { type AddDocument, addProductFavorite, type RemoveDocument, removeProductFavorite } from './services'

interface Entry {
  /** The cache entry that shows the product. */
  queryKey: QueryKey
  /** For an entry with pages of another kind. */
  updateOptimisticData?: (mark: Mark) => unknown
}

export function useAddProductFavorite({
  queryGqlAddFavoriteMutation = SaveFavoriteProductDocument,
  ...entry
}: Entry & { queryGqlAddFavoriteMutation?: AddDocument }) {
  const gqlClient = useApolloClient()
  const { error, isError, isPending, isSuccess, mutate, reset } = useMark(entry, true, (productId) =>
    addProductFavorite({ gqlClient, productId, queryGqlAddFavoriteMutation }),
  )
  return { error, isError, isPending, isSuccess, mutate, reset }
}

export function useRemoveProductFavorite({
  queryGqlRemoveFavoriteMutation = RemoveFavoriteProductDocument,
  ...entry
}: Entry & { queryGqlRemoveFavoriteMutation?: RemoveDocument }) {
  const gqlClient = useApolloClient()
  const { error, isError, isPending, isSuccess, mutate, reset } = useMark(entry, false, (productId) =>
    removeProductFavorite({ gqlClient, productId, queryGqlRemoveFavoriteMutation }),
  )
  return { error, isError, isLoading: isPending, isSuccess, mutate, reset }
}

/** Shows the mark at once. A failure takes back this product's own, not what was set meanwhile. */
function useMark(
  { queryKey, updateOptimisticData = markInPages }: Entry,
  isFavorite: boolean,
  send: (productId: string) => Promise<void>,
) {
  const queryClient = useQueryClient()
  const show = (id: string, isShown: boolean) =>
    queryClient.setQueryData(queryKey, (previousData: unknown) =>
      previousData === undefined
        ? undefined
        : (updateOptimisticData({ id, isFavorite: isShown, previousData }) ?? previousData),
    )
  return useMutation({
    onMutate: async (productId: string) => {
      await queryClient.cancelQueries({ queryKey })
      show(productId, isFavorite)
    },
    mutationFn: (productId) =>
      markInTurn({
        id: productId,
        isFavorite,
        send: () => send(productId),
        show: (isShown) => show(productId, isShown),
      }),
    onSuccess: (_, productId) => tellFavorite(queryClient, productId, isFavorite),
  })
}
