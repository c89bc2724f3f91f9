import { withoutItem } from '../../cart/changes'
import { removeCartItem } from '../../data/cart'
import type { CartSummary } from '../../data/types'
import { useCartChange } from './useCartChange'

interface Removal {
  itemId: string
  /** For who has taken it out of the cached cart already: the cart as it was, and that it need not be done again. */
  rollbackData?: CartSummary
  skipOptimisticUpdate?: boolean
}

export const useRemoveCartItem = () =>
  useCartChange<Removal>({
    send: (gqlClient, { itemId }) => removeCartItem({ gqlClient, itemId }),
    foresee: (cart, { itemId, skipOptimisticUpdate }) => (skipOptimisticUpdate ? undefined : withoutItem(cart, itemId)),
    before: ({ rollbackData }) => rollbackData,
  })
