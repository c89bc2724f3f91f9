import { oncePerPress, useApolloClient } from '@kuvo/data-access-graphql'
import type { AddItemToCartInputV2 } from '@kuvo/shared-bff-util-documents'
import { checkoutCacheKeys, sharedCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { addCheckoutCartItem } from './data/carts'

/** Finds what is on its way to the cart. */
export const ADD_TO_CART_KEY = ['feature-module-marketplace', 'add-to-cart']

/** `unknown`: neither the answer nor the cart itself could be read. */
export type AddOutcome = 'added' | 'refused' | 'unknown'

/**
 * Puts something into the cart. It never rejects: `outcome` says whether it is there. Without an answer that tells,
 * `findInCart` does, and the press is over only then: another one might add it twice.
 */
export function useAddCheckoutCartItem(findInCart: (input: AddItemToCartInputV2) => Promise<AddOutcome>) {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const { data, error, isError, isPending, isSuccess, mutate, mutateAsync, reset } = useMutation({
    mutationKey: ADD_TO_CART_KEY,
    mutationFn: oncePerPress(async (input: AddItemToCartInputV2, idempotencyKey) => {
      const answer = await addCheckoutCartItem({ gqlClient, input, idempotencyKey })
      return { ...answer, outcome: answer.success ? 'added' : await findInCart(input) }
    }),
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
