import { idempotencyKeyFor, settleOpen, useApolloClient } from '@kuvo/data-access-graphql'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { addShippingAddress } from '../../data/addresses'
import type { NewAddress } from '../../data/types'
import { readAddressesAgain } from './readAddressesAgain'

const NEW_ADDRESS = 'shipping-address'

/** Whoever changes their list has seen what became of a lost answer: the same address again is another one. */
export const settleAddedAddresses = () => settleOpen(NEW_ADDRESS)

/** Whoever presses again after a lost answer has their address once. */
export function useAddShippingAddress() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const { data, error, isError, isPending, isSuccess, mutate, reset } = useMutation({
    mutationFn: (address: NewAddress) =>
      idempotencyKeyFor<NewAddress>(NEW_ADDRESS).send(
        address,
        (idempotencyKey) => addShippingAddress({ gqlClient, address, idempotencyKey }),
        { isAnother: true },
      ),
    // Also after a failure: it may have been saved, and only its answer lost.
    onSettled: () => readAddressesAgain(queryClient),
  })
  return { data, error, isError, isPending, isSuccess, mutate, reset }
}
