import { oncePerPress, useApolloClient } from '@kuvo/data-access-graphql'
import type { AddItemToCartInputV2 } from '@kuvo/shared-bff-util-documents'
import { checkoutCacheKeys, sharedCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { addCheckoutCartItem } from '../../services/adapters/carts'

/** Finds what is on its way to the cart. */
export const ADD_TO_CART_KEY = ['feature-module-marketplace', 'add-to-cart']

/** Puts something into the cart. It never rejects: whether it is there, `success` of the result says. */
export function useAddCheckoutCartItem() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const { data, error, isError, isPending, isSuccess, mutate, mutateAsync, reset } = useMutation({
    mutationKey: ADD_TO_CART_KEY,
    mutationFn: oncePerPress((input: AddItemToCartInputV2, idempotencyKey) =>
      addCheckoutCartItem({ gqlClient, input, idempotencyKey }),
    ),
    onSuccess: async () => {
      const cartSummary = { queryKey: checkoutCacheKeys.cartSummary.all() }
      void queryClient.invalidateQueries({ queryKey: sharedCacheKeys.initialCartInfo.all() })
      // A summary that is on its way may not hold what was just added.
      await queryClient.cancelQueries(cartSummary)
      void queryClient.invalidateQueries(cartSummary)
    },
  })
  return { data, error, isError, isPending, isSuccess, mutate, mutateAsync, reset }
}
