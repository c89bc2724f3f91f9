import type { CartItem } from '../data/types'
import { CartItemState, isOutOfReach } from './stock'

type Item = Pick<CartItem, 'itemId' | 'state'>
type Group<Each extends Item> = { items: Each[] }

/** Of what there is too little, there is still some: the cart lowers how many are wanted. */
export const isCartItemAvailable = ({ state }: Pick<CartItem, 'state'>) =>
  state === CartItemState.AVAILABLE || state === CartItemState.INSUFFICIENT_STOCK

export const areAllItemsAvailable = (items: readonly Pick<CartItem, 'state'>[]) =>
  items.every(({ state }) => state === CartItemState.AVAILABLE)

/** What is wanted and of which nothing is left counts as sold out from here on. */
export const withSoldOut = <Each extends Pick<CartItem, 'state' | 'offer'>, Seller extends { items: Each[] }>(
  groups: readonly Seller[],
) =>
  groups.map((group) => ({
    ...group,
    items: group.items.map((item) => (isOutOfReach(item) && isCartItemAvailable(item) ? soldOut(item) : item)),
  }))

const soldOut = <Each extends Pick<CartItem, 'state'>>(item: Each) => ({ ...item, state: CartItemState.UNAVAILABLE })

const withItems = <Each extends Item, Seller extends Group<Each>>(
  groups: readonly Seller[],
  keep: (item: Each) => boolean,
) => groups.map((group) => ({ ...group, items: group.items.filter(keep) })).filter(({ items }) => items.length > 0)

const unavailableOnce = () => {
  const seen = new Set<string>()
  return (item: Item) => {
    const id = item.itemId ?? ''
    if (isCartItemAvailable(item) || seen.has(id)) return false
    seen.add(id)
    return true
  }
}

export const getAvailableSellerGroups = <Each extends Item, Seller extends Group<Each>>(
  groups?: readonly Seller[] | null,
) => withItems<Each, Seller>(groups ?? [], isCartItemAvailable)

export const getUnavailableSellerGroups = <Each extends Item, Seller extends Group<Each>>(
  groups?: readonly Seller[] | null,
) => withItems<Each, Seller>(groups ?? [], unavailableOnce())

export const getUnavailableItems = <Each extends Item>(groups?: readonly Group<Each>[] | null) =>
  (groups ?? []).flatMap(({ items }) => items).filter(unavailableOnce())

export const shouldRenderDivider = (index: number, items: readonly unknown[]) => index < items.length - 1

/** Another address or another number of things makes it another card. */
export const getSellerGroupKey = (sellerId: string, itemCount: number, addressId?: string) =>
  [sellerId, itemCount, addressId ?? ''].join('-')
