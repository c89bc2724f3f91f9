import { updateCheckoutPackageShippingOption } from '../../data/cart'
import type { ShippingChoice } from '../../data/types'
import { useCartChange } from './useCartChange'

/** Shows when the server has answered. */
export const useUpdatePackageShippingOption = () =>
  useCartChange<ShippingChoice>({
    send: (gqlClient, input) => updateCheckoutPackageShippingOption({ gqlClient, input }),
  })
