import { useFetchInitialCartInfo } from '@kuvo/shared-hooks'
import { MARKETPLACE_ACTIONS, useAuth } from '@kuvo/shared-state'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'

/** Whatever shows the cart's count reads it in the store; it follows the server's cart. A failed read changes nothing. */
export function useCartInStore() {
  const { isLoggedIn, isGuest } = useAuth()
  const dispatch = useDispatch()
  const { data, isFetching } = useFetchInitialCartInfo({ enabled: Boolean(isLoggedIn || isGuest) })
  const cart = isFetching ? undefined : data?.cart
  useEffect(() => {
    if (!cart) return
    const items = cart.itemsBySeller.flatMap((seller) => seller.items)
    dispatch(MARKETPLACE_ACTIONS.setCartItemQuantity(cart.checkoutDetails.countItems))
    dispatch(MARKETPLACE_ACTIONS.setCartItems(items.map(({ itemId, quantity }) => ({ sku: itemId, quantity }))))
  }, [cart, dispatch])
}
