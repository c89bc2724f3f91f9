import { oncePerPress, useApolloClient } from '@kuvo/data-access-graphql'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { addShippingAddress } from '../../data/addresses'
import type { NewAddress } from '../../data/types'

export function useAddShippingAddress() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const { data, error, isError, isPending, isSuccess, mutate, reset } = useMutation({
    mutationFn: oncePerPress((address: NewAddress, idempotencyKey) =>
      addShippingAddress({ gqlClient, address, idempotencyKey }),
    ),
    // Also after a failure: it may have been saved, and only its answer lost.
    onSettled: () => {
      void queryClient.invalidateQueries({ queryKey: checkoutCacheKeys.shippingAddresses.all() })
      void queryClient.invalidateQueries({ queryKey: checkoutCacheKeys.cartSummary.all() })
    },
  })
  return { data, error, isError, isPending, isSuccess, mutate, reset }
}
