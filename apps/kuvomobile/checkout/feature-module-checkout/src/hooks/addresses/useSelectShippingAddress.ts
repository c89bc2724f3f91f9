import { selectShippingAddress } from '../../data/addresses'
import { useAddressListChange } from './useAddressListChange'

/** The purchase goes there from now on. */
export const useSelectShippingAddress = () => useAddressListChange(selectShippingAddress, ({ addresses }) => addresses)
