import { useApolloClient } from '@kuvo/data-access-graphql'
import { RemoveFavoriteProductDocument, SaveFavoriteProductDocument } from '@kuvo/shared-bff-util-documents'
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

/** Products whose marks are on their way: what the server knew last, and the request that the next one waits for. */
const underway = new Map<string, { isFavorite: boolean; open: number; last: Promise<void> }>()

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
    mutationFn: async (productId) => {
      const product = underway.get(productId) ?? { isFavorite: !isFavorite, open: 0, last: Promise.resolve() }
      underway.set(productId, product)
      product.open += 1
      const request = product.last.then(() => send(productId))
      product.last = request.catch(() => {})
      try {
        await request
        product.isFavorite = isFavorite
      } catch (error) {
        if (product.open === 1) show(productId, product.isFavorite)
        throw error
      } finally {
        product.open -= 1
        if (product.open === 0) underway.delete(productId)
      }
    },
  })
}
