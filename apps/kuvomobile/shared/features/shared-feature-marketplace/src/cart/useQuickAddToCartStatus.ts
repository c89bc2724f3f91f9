import type { AddItemToCartInputV2 } from '@kuvo/shared-bff-util-documents'
import type { MarketplaceState } from '@kuvo/shared-state'
import { useMutationState } from '@tanstack/react-query'
import { useSelector } from 'react-redux'
import { cartSelector } from '../state/marketplaceStore'
import { ADD_TO_CART_KEY } from './useAddCheckoutCartItem'

/** For each product of a list, by the ids of its items: whether it is on its way to the cart, or lies there. */
export function useQuickAddToCartStatus() {
  const onTheirWay = useMutationState({
    filters: { mutationKey: ADD_TO_CART_KEY, status: 'pending' },
    select: ({ state }) => String((state.variables as AddItemToCartInputV2).itemId),
  })
  const { items } = useSelector((state: { marketplace: MarketplaceState }) => cartSelector(state))
  return (itemIds: readonly string[]) => {
    if (onTheirWay.some((id) => itemIds.includes(id))) return 'loading'
    return items.some(({ sku }) => itemIds.includes(String(sku))) ? 'success' : 'default'
  }
}
