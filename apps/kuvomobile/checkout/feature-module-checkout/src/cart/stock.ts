import type { CartItem, SellerGroup } from '../data/types'

export const CartItemState = {
  AVAILABLE: 'AVAILABLE',
  UNAVAILABLE: 'UNAVAILABLE',
  INSUFFICIENT_STOCK: 'INSUFFICIENT_STOCK',
  DELIVERY_UNAVAILABLE: 'DELIVERY_UNAVAILABLE',
} as const
export type CartItemState = (typeof CartItemState)[keyof typeof CartItemState]

type Groups = readonly Pick<SellerGroup, 'items'>[]

const itemsOf = (groups: Groups | null | undefined) => (groups ?? []).flatMap(({ items }) => items)

export const getExceededAvailableStockItemIds = (groups: Groups) =>
  itemsOf(groups).flatMap(({ state, itemId }) => (state === CartItemState.INSUFFICIENT_STOCK ? [itemId] : []))

export const hasReachedMaxItemQuantity = (groups: Groups) =>
  itemsOf(groups).some(({ quantity, offer }) => quantity === offer?.availableQuantity)

export function getAvailableQuantitiesForExceededItems(itemIds: readonly string[], groups: Groups) {
  const listed = itemsOf(groups).filter(({ itemId }) => itemIds.includes(itemId))
  return Object.fromEntries(listed.map(({ itemId, offer }) => [itemId, offer?.availableQuantity ?? 0]))
}

export const getUnavailableItemsSkuIds = (groups?: Groups | null) => [
  ...new Set(itemsOf(groups).flatMap(({ state, itemId }) => (state === CartItemState.AVAILABLE ? [] : [itemId]))),
]

/** Nothing of it can be had: fewer than wanted would still be some. */
export const isOutOfReach = ({ state, offer }: Pick<CartItem, 'state' | 'offer'>) =>
  state === CartItemState.INSUFFICIENT_STOCK ? !offer?.availableQuantity : state !== CartItemState.AVAILABLE

/** What lies there for nothing, and can only be taken out. */
export const getOutOfStockItemIds = (groups?: Groups | null) => [
  ...new Set(itemsOf(groups).flatMap((item) => (isOutOfReach(item) ? [item.itemId] : []))),
]
