import { deleteShippingAddress } from '../../data/addresses'
import { useAddressChange } from './useAddressChange'

export const useDeleteShippingAddress = () =>
  useAddressChange(
    (gqlClient, { addressId }: { addressId: string }) => deleteShippingAddress({ gqlClient, addressId }),
    ({ success }) => success,
  )
