import type { SellerGroup } from '../data/types'
import { isCartItemAvailable } from './availability'

type Group = Pick<SellerGroup, 'items' | 'freeShippingInfo'>

/** What counts is what will be sent: neither what stays in the cart nor what is sold out. */
const amountToSend = ({ items }: Group) =>
  items.reduce(
    (sum, item) => (item.isSelected && isCartItemAvailable(item) ? sum + item.offer.priceAmount * item.quantity : sum),
    0,
  )

/** What a seller's part of the cart lacks until it is sent for nothing; none where that can't be reached. */
export function freeShippingOf(group: Group) {
  const minimum = group.freeShippingInfo?.baselineMinimumAmount
  if (typeof minimum !== 'number') return undefined
  const amount = amountToSend(group)
  return {
    remaining: Math.max(0, minimum - amount),
    /** From 0 to 100. */
    progress: minimum > 0 ? Math.min(100, (amount / minimum) * 100) : 100,
    isUnlocked: amount > 0 && amount >= minimum,
  }
}

export const shouldRenderFreeShippingBar = (group: Group) => freeShippingOf(group) !== undefined
export const getIsFreeShippingUnlocked = (group: Group) => freeShippingOf(group)?.isUnlocked ?? false
