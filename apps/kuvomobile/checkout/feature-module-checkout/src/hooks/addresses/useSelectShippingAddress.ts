import { selectShippingAddress } from '../../data/addresses'
import { useAddressChange } from './useAddressChange'

/** The purchase goes there from now on. */
export const useSelectShippingAddress = () =>
  useAddressChange(
    (gqlClient, { addressId }: { addressId: string }) => selectShippingAddress({ gqlClient, addressId }),
    ({ addresses }) => addresses,
  )
