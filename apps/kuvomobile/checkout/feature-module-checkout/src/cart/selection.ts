import { formatCurrency } from '@kuvo/currency-util-format'
import type { CartItem, CartTotals, SellerGroup } from '../data/types'
import { isCartItemAvailable } from './availability'

type Amount = 'priceAmount' | 'priceWithoutDiscount' | 'discountAmount'

/** What of the cart is to be bought now, and what it costs. */
export function selectionOf(itemsBySeller?: readonly Pick<SellerGroup, 'items'>[] | null) {
  const availableItems = (itemsBySeller ?? []).flatMap(({ items }) => items.filter(isCartItemAvailable))
  const selectedItemIds = new Set(availableItems.flatMap(({ itemId, isSelected }) => (isSelected ? [itemId] : [])))
  const isItemSelected = (itemId: string) => selectedItemIds.has(itemId)
  const sumOf = (amount: Amount) =>
    availableItems.reduce((sum, item) => (isItemSelected(item.itemId) ? sum + amountOf(item, amount) : sum), 0)

  const selectedTotal = sumOf('priceAmount')
  const selectedSubtotalWithoutDiscount = sumOf('priceWithoutDiscount')
  const selectedDiscountAmount = sumOf('discountAmount')
  return {
    availableItems,
    availableItemCount: availableItems.length,
    selectedItemIds,
    selectedCount: selectedItemIds.size,
    selectedTotal,
    selectedSubtotalWithoutDiscount,
    selectedDiscountAmount,
    formattedSelectedTotal: formatCurrency(selectedTotal),
    formattedSelectedSubtotalWithoutDiscount: formatCurrency(selectedSubtotalWithoutDiscount),
    formattedSelectedDiscountAmount: formatCurrency(selectedDiscountAmount),
    isAllSelected: availableItems.length > 0 && selectedItemIds.size === availableItems.length,
    isItemSelected,
  }
}

/**
 * What the selection costs, but for sending it: the shop may take something off the whole purchase. The purchase
 * summary counts the same.
 */
export function costOf(
  { selectedTotal }: Pick<ReturnType<typeof selectionOf>, 'selectedTotal'>,
  discountDetails?: CartTotals['discountDetails'],
) {
  const total = Math.max(0, selectedTotal - (discountDetails?.discountAmount ?? 0))
  return {
    discountDetails: selectedTotal > 0 ? discountDetails : undefined,
    total,
    formattedTotal: formatCurrency(total),
  }
}

const amountOf = ({ offer, quantity }: Partial<Pick<CartItem, 'offer' | 'quantity'>>, amount: Amount) =>
  (offer?.[amount] ?? 0) * (quantity ?? 1)
