import { oncePerPress, useApolloClient } from '@kuvo/data-access-graphql'
import { checkoutCacheKeys, sharedCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { MarketplaceState } from '@kuvo/shared-state'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useStore } from 'react-redux'
import { checkoutCart } from '../../data/cart'
import type { CheckoutData } from '../../data/types'
import { CART_SCOPE, readCartAgain } from './useCartChange'

/** Begins the purchase of what is chosen; the answer says where it goes on. It waits for changes that are on their way. */
export function useCheckoutCart() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const store = useStore<{ marketplace: MarketplaceState }>()
  const { data, error, isError, isPending, isSuccess, mutate, mutateAsync, reset } = useMutation({
    scope: CART_SCOPE,
    mutationFn: oncePerPress((cartData: CheckoutData, idempotencyKey) => {
      // It may have been renewed since the button was drawn.
      const { authOMSToken } = store.getState().marketplace.cart
      return checkoutCart({ gqlClient, cartData, authOMSToken, idempotencyKey })
    }),
    onSuccess: () => {
      void queryClient.refetchQueries({ queryKey: sharedCacheKeys.initialCartInfo.all() })
      void queryClient.invalidateQueries({ queryKey: checkoutCacheKeys.cartSummary.all() })
    },
    // What was refused may have been sold out, or cost something else by now.
    onError: () => readCartAgain(queryClient),
  })
  return { data, error, isError, isPending, isSuccess, mutate, mutateAsync, reset }
}
