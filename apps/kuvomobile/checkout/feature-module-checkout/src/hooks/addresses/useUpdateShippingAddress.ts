import { useApolloClient } from '@kuvo/data-access-graphql'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { updateShippingAddress } from '../../data/addresses'
import type { ChangedAddress } from '../../data/types'
import { useOwner } from '../owner'
import { addressesKey } from './addressesKey'

export function useUpdateShippingAddress() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const owner = useOwner()
  const { data, error, isError, isPending, isSuccess, mutate, reset } = useMutation({
    mutationFn: (address: ChangedAddress) => updateShippingAddress({ gqlClient, address }),
    onSuccess: () => {
      void queryClient.invalidateQueries({ queryKey: addressesKey(owner) })
      void queryClient.invalidateQueries({ queryKey: checkoutCacheKeys.cartSummary.all() })
    },
  })
  return { data, error, isError, isPending, isSuccess, mutate, reset }
}
