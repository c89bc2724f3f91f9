import { updateCartItemQuantity } from '../../data/cart'
import { useCartChange } from './useCartChange'

/** Shows when the server has answered. */
export const useUpdateCartItemQuantity = () =>
  useCartChange<{ itemId: string; quantity: number }>({
    send: (gqlClient, input) => updateCartItemQuantity({ gqlClient, ...input }),
  })
