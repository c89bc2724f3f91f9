import { type GqlClient, useApolloClient } from '@kuvo/data-access-graphql'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useStore } from 'react-redux'
import type { ShippingAddress } from '../../data/types'
import { ownerIn, type StateWithAuth } from '../owner'
import { addressesKey } from './addressesKey'

type Named = { gqlClient: GqlClient; addressId: string }

/** A change that is answered with the whole list. */
export function useAddressListChange<Answer>(
  send: (input: Named) => Promise<Answer>,
  listOf: (answer: Answer) => ShippingAddress[],
) {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const store = useStore<StateWithAuth>()
  return useMutation({
    mutationFn: ({ addressId }: { addressId: string }) => send({ gqlClient, addressId }),
    // The answer belongs to whoever pressed, also if somebody else has logged in meanwhile.
    onMutate: () => ({ queryKey: addressesKey(ownerIn(store.getState())) }),
    onSuccess: async (answer, _, { queryKey }) => {
      await queryClient.cancelQueries({ queryKey })
      queryClient.setQueryData(queryKey, (known: object | undefined) => ({ ...known, addresses: listOf(answer) }))
      void queryClient.invalidateQueries({ queryKey: checkoutCacheKeys.cartSummary.all() })
    },
  })
}
