import { useApolloClient } from '@kuvo/data-access-graphql'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { v4 } from 'uuid'
import { addShippingAddress } from '../../data/addresses'
import type { NewAddress } from '../../data/types'

export function useAddShippingAddress() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const { data, error, isError, isPending, isSuccess, mutate, reset } = useMutation({
    mutationFn: (address: NewAddress) => addShippingAddress({ gqlClient, address, idempotencyKey: v4() }),
    onSuccess: () => {
      void queryClient.invalidateQueries({ queryKey: checkoutCacheKeys.shippingAddresses.all() })
      void queryClient.invalidateQueries({ queryKey: checkoutCacheKeys.cartSummary.all() })
    },
  })
  return { data, error, isError, isPending, isSuccess, mutate, reset }
}
