import { MARKETPLACE_ACTIONS } from '@kuvo/shared-state'
import { useDispatch } from 'react-redux'
import { useAddCheckoutCartItem } from './useAddCheckoutCartItem'
import { useUpdateShoppingCart } from './useUpdateShoppingCart'

/** From the button on a product to the cart. The count on the cart follows from the server's answer. */
export function useAddProductToCart() {
  const { mutateAsync, isPending } = useAddCheckoutCartItem()
  const { updateShoppingCart } = useUpdateShoppingCart()
  const dispatch = useDispatch()
  /** Gives whether it is in the cart now. */
  const addProductToCart = async (item: { itemId: string; quantity: number }) => {
    const { success } = await mutateAsync(item)
    if (!success) return false
    dispatch(MARKETPLACE_ACTIONS.setPendingWebviewRefresh(true))
    void updateShoppingCart()
    return true
  }
  return { addProductToCart, isPending }
}
