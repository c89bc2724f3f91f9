import { updateShippingAddress } from '../../data/addresses'
import type { ChangedAddress } from '../../data/types'
import { useAddressChange } from './useAddressChange'

export function useUpdateShippingAddress() {
  const { data, error, isError, isPending, isSuccess, mutate, reset } = useAddressChange(
    (gqlClient, address: ChangedAddress) => updateShippingAddress({ gqlClient, address }),
  )
  return { data, error, isError, isPending, isSuccess, mutate, reset }
}
