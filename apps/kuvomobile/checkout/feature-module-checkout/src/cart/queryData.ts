import type { CartItem, CartSummary, SellerGroup } from '../data/types'

const withGroups = (summary: CartSummary, itemsBySeller: SellerGroup[]): CartSummary => ({
  ...summary,
  ...(summary.cart && { cart: { ...summary.cart, itemsBySeller } }),
})

/** Takes an item out of the cached cart, and says where it was, so that it can be put back. */
export function removeCartItemFromQueryData({
  product: { itemId },
  previousData,
}: {
  product: Pick<CartItem, 'itemId'>
  previousData: CartSummary
}) {
  let removedIndex = -1
  let sellerId: string | undefined
  let passed = 0
  const groups = (previousData.cart?.itemsBySeller ?? []).map((group) => {
    const index = group.items.findIndex((item) => item.itemId === itemId)
    if (index < 0) {
      passed += group.items.length
      return group
    }
    removedIndex = passed + index
    sellerId = group.seller.id
    return { ...group, items: group.items.filter((item) => item.itemId !== itemId) }
  })
  return { updatedData: withGroups(previousData, groups), removedIndex, sellerId }
}

interface Return {
  product: CartItem
  /** Its own seller's group takes it back; without one, the group at the position. */
  sellerId?: string
  previousData: CartSummary
  /** Counted over the items of all groups. */
  insertAtPosition: number
}

export function addCartItemToQueryData({ product, sellerId, previousData, insertAtPosition }: Return): CartSummary {
  const groups = previousData.cart?.itemsBySeller
  if (!groups || insertAtPosition < 0) return previousData
  let passed = 0
  for (const group of groups) {
    const place = insertAtPosition - passed
    const isHere = sellerId ? group.seller.id === sellerId : place < group.items.length
    if (isHere) {
      // Groups before it may have grown since.
      const at = Math.max(0, place)
      const changed = { ...group, items: [...group.items.slice(0, at), product, ...group.items.slice(at)] }
      return withGroups(
        previousData,
        groups.map((each) => (each === group ? changed : each)),
      )
    }
    passed += group.items.length
  }
  return previousData
}
