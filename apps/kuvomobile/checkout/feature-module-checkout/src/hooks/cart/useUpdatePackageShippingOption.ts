import { withShipping } from '../../cart/changes'
import { updateCheckoutPackageShippingOption } from '../../data/cart'
import type { ShippingChoice } from '../../data/types'
import { useCartChange } from './useCartChange'

/** The choice shows at once, its price with the answer. */
export const useUpdatePackageShippingOption = () =>
  useCartChange<ShippingChoice>({
    send: (gqlClient, input) => updateCheckoutPackageShippingOption({ gqlClient, input }),
    foresee: withShipping,
  })
