import type { AddItemToCartInputV2 } from '@kuvo/shared-bff-util-documents'
import { useFetchInitialCartInfo } from '@kuvo/shared-hooks'
import { type AuthState, MARKETPLACE_ACTIONS } from '@kuvo/shared-state'
import { useStore } from 'react-redux'
import { type AddOutcome, useAddCheckoutCartItem } from './useAddCheckoutCartItem'
import { useUpdateShoppingCart } from './useUpdateShoppingCart'

interface Addition {
  itemId: string
  quantity: number
  /** Flies into the cart. */
  image?: string
}

type Cart = ReturnType<typeof useFetchInitialCartInfo>['data']

const quantityIn = (cart: Cart, itemId: string) =>
  cart?.cart?.itemsBySeller.flatMap(({ items }) => items).find((item) => item.itemId === itemId)?.quantity ?? 0

/** From the button on a product to the cart. The count on the cart follows at once, then the server's own. */
export function useAddProductToCart() {
  const { mutateAsync, isPending } = useAddCheckoutCartItem(findInCart)
  const { updateShoppingCart } = useUpdateShoppingCart()
  const { data: cart, refetch } = useFetchInitialCartInfo({ enabled: false })
  const store = useStore<{ auth: AuthState }>()

  /** Whether it is in the cart now; nothing for whoever has taken over the phone meanwhile. */
  async function addProductToCart({ image, ...item }: Addition): Promise<AddOutcome | undefined> {
    const person = store.getState().auth.id
    const answer = await mutateAsync(item).catch(() => undefined)
    if (!answer || store.getState().auth.id !== person) return undefined
    const { success, outcome } = answer
    if (outcome !== 'added') return outcome
    // What was found in the cart has been counted.
    if (success) store.dispatch(MARKETPLACE_ACTIONS.addCartItem(item.itemId, item.quantity, image))
    store.dispatch(MARKETPLACE_ACTIONS.setPendingWebviewRefresh(true))
    void updateShoppingCart()
    return outcome
  }

  /** An answer that was lost, or came without a cart, may have added it all the same. */
  async function findInCart(item: Pick<AddItemToCartInputV2, 'itemId'>): Promise<AddOutcome> {
    const itemId = String(item.itemId)
    const { data: now, isError } = await refetch()
    if (isError || !now?.cart) return 'unknown'
    const quantity = quantityIn(now, itemId)
    if (quantity === 0) return 'refused'
    if (!cart?.cart) return 'unknown'
    return quantity > quantityIn(cart, itemId) ? 'added' : 'refused'
  }

  return { addProductToCart, isPending }
}
