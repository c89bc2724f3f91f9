import { withUpdates } from '../../cart/changes'
import { updateCartItems } from '../../data/cart'
import type { CartItemUpdate } from '../../data/types'
import { useCartChange } from './useCartChange'

/** Chooses items, or changes how many there are of them, several at once. */
export const useUpdateCartItems = () =>
  useCartChange<CartItemUpdate[]>({
    send: (gqlClient, items) => updateCartItems({ gqlClient, items }),
    foresee: withUpdates,
  })
