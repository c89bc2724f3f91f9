import { useFetchInitialCartInfo } from '@kuvo/shared-hooks'
import { MARKETPLACE_ACTIONS, useAuth } from '@kuvo/shared-state'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { useRetryBackoff } from './useRetryBackoff'

/** Whatever shows the cart's count reads it in the store; it follows the server's cart. A failed read changes nothing. */
export function useCartInStore() {
  const { isLoggedIn, isGuest } = useAuth()
  const dispatch = useDispatch()
  const enabled = Boolean(isLoggedIn || isGuest)
  const { data, isFetching, refetch } = useFetchInitialCartInfo({ enabled })
  // An answer without a cart was a failed read. The query would keep it for good.
  useRetryBackoff(refetch, undefined, undefined, enabled && data !== undefined && !data.cart)
  const cart = isFetching ? undefined : data?.cart
  useEffect(() => {
    if (!cart) return
    const items = cart.itemsBySeller.flatMap((seller) => seller.items)
    dispatch(MARKETPLACE_ACTIONS.setCartItemQuantity(cart.checkoutDetails.countItems))
    dispatch(MARKETPLACE_ACTIONS.setCartItems(items.map(({ itemId, quantity }) => ({ sku: itemId, quantity }))))
  }, [cart, dispatch])
}
