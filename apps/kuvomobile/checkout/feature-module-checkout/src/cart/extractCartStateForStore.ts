import type { Cart } from '../data/types'

type Readable = Partial<Pick<Cart, 'checkoutDetails' | 'itemsBySeller'>>

/** What the app's store holds of a cart: how many things lie in it, and which. */
export const extractCartStateForStore = (cart: Readable | null | undefined) => ({
  countItems: cart?.checkoutDetails?.countItems || 0,
  items: (cart?.itemsBySeller ?? []).flatMap(({ items }) =>
    items.map(({ itemId, quantity }) => ({ sku: itemId, quantity })),
  ),
})
