import { createContext, use } from 'react'
import type { useItemsExceededMaxQuantity } from './useItemsExceededMaxQuantity'
import type { useRemoveCartItem } from './useRemoveCartItem'
import type { useUpdateCartItemQuantity } from './useUpdateCartItemQuantity'
import type { useUpdateCartItems } from './useUpdateCartItems'

export interface CartSummaryValue extends ReturnType<typeof useItemsExceededMaxQuantity> {
  removeItem: ReturnType<typeof useRemoveCartItem>['mutateAsync']
  updateItemQuantity: ReturnType<typeof useUpdateCartItemQuantity>['mutateAsync']
  updateCartItems: ReturnType<typeof useUpdateCartItems>['mutateAsync']
  areItemsBeingUpdated: boolean
  isItemBeingRemoved: boolean
  /** The shop sells nothing at the moment. */
  isCheckoutDisabled: boolean
}

/** What the cart's pieces change it with; the cart's screen provides it. */
export const CartSummaryContext = createContext<CartSummaryValue | undefined>(undefined)

export function useCartSummaryContext() {
  const value = use(CartSummaryContext)
  if (!value) throw new Error('useCartSummaryContext must be used within a CheckoutProvider')
  return value
}
