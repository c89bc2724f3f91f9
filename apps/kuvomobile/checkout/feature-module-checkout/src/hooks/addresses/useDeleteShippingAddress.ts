import { deleteShippingAddress } from '../../data/addresses'
import { useAddressListChange } from './useAddressListChange'

export const useDeleteShippingAddress = () => useAddressListChange(deleteShippingAddress, ({ success }) => success)
