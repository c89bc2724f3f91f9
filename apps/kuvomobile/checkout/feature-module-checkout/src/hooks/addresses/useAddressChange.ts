import { type GqlClient, SessionOverError, useApolloClient } from '@kuvo/data-access-graphql'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import type { ShippingAddress } from '../../data/types'
import { ADDRESS_CHANGE, CART_SCOPE } from '../cart/useCartChange'
import { useClaims } from '../owner'
import { addressesKey } from './addressesKey'
import { readAddressesAgain } from './readAddressesAgain'
import { settleAddedAddresses } from './useAddShippingAddress'

/** Changes an address that exists. Where the answer holds the whole list, `listOf` finds it there. */
export function useAddressChange<Input extends object, Answer>(
  send: (gqlClient: GqlClient, input: Input) => Promise<Answer>,
  listOf?: (answer: Answer) => ShippingAddress[],
) {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const { claim, isTheirs } = useClaims()
  return useMutation({
    mutationKey: ADDRESS_CHANGE,
    // In one row with the cart's changes and its purchase, which so goes where its person has just decided.
    scope: CART_SCOPE,
    mutationFn: (input: Input) => {
      if (!isTheirs(input)) throw new SessionOverError()
      return send(gqlClient, input)
    },
    onMutate: (input) => ({ queryKey: addressesKey(claim(input)) }),
    onSuccess: async (answer, input, { queryKey }) => {
      // Of who has left meanwhile, nothing is kept.
      if (!isTheirs(input)) return
      void settleAddedAddresses()
      if (!listOf) return readAddressesAgain(queryClient, queryKey)
      await queryClient.cancelQueries({ queryKey })
      queryClient.setQueryData(queryKey, (known: object | undefined) => ({ ...known, addresses: listOf(answer) }))
      void queryClient.invalidateQueries({ queryKey: checkoutCacheKeys.cartSummary.all() })
    },
    // It may have happened, and only its answer been lost.
    onError: (_, __, pressed) => readAddressesAgain(queryClient, pressed?.queryKey),
  })
}
