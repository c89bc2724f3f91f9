import { randomUUID } from 'node:crypto'
import type { Context, Person } from '../../core/domain.ts'
import { badInput, notFound, refusal } from '../../core/errors.ts'
import { money } from '../../core/money.ts'
import { verifyShopToken } from '../../core/tokens.ts'
import { itemOf, priceOf, storeOf } from '../marketplace/catalogue.ts'
import { allyOf } from '../marketplace/stores.ts'
import { pictureUrl } from '../pictures/address.ts'

export type Line = { itemId: string; quantity: number }
export type Cart = { id: string; lines: Line[] }

const filledCarts: Record<string, Line[]> = {
  ana: [{ itemId: '701201', quantity: 1 }],
  carlos: [
    { itemId: '700201', quantity: 1 },
    { itemId: '700801', quantity: 2 },
    { itemId: '701101', quantity: 1 },
  ],
}

export const cartFor = ({ id, like }: Person): Cart => ({
  id: `cart-${id}`,
  lines: structuredClone(filledCarts[like] ?? []),
})

/** A guest's cart stays with the phone. */
const guestCarts = new Map<string, Cart>()

export function guestCartOf({ headers }: Pick<Context, 'headers'>) {
  const deviceId = headers.get('x-kuvo-device-id') ?? ''
  const cart = guestCarts.get(deviceId) ?? { id: randomUUID(), lines: [] }
  guestCarts.set(deviceId, cart)
  return cart
}

export function guestCartWith(id: string | null | undefined) {
  const cart = [...guestCarts.values()].find((each) => each.id === id)
  if (!cart) throw notFound('There is no such cart')
  return cart
}

export const countOf = ({ lines }: Cart) => lines.reduce((sum, { quantity }) => sum + quantity, 0)

export const totalOf = (cart: Cart) => ({ cartId: cart.id, totalItems: countOf(cart) })

export function add(cart: Cart, itemId: string, quantity: number) {
  const found = itemOf(itemId)
  if (!found) throw notFound('There is no such item')
  if (quantity < 1) throw badInput('"quantity" must be at least 1')
  const line = cart.lines.find((each) => each.itemId === itemId)
  const wanted = (line?.quantity ?? 0) + quantity
  if (wanted > found.item.stock) {
    throw refusal('INSUFFICIENT_STOCK', found.item.stock === 0 ? 'Sold out' : `Only ${found.item.stock} are left`)
  }
  if (line) line.quantity = wanted
  else cart.lines.push({ itemId, quantity })
}

/** The older operations go to the shop itself, which knows people by its own token. */
export async function assertShopToken({ person, headers }: Context) {
  const token = headers.get('x-oms-kuvo-token')
  if (!token) throw badInput('"x-oms-kuvo-token" must hold the token of the shop')
  const verified = await verifyShopToken(token)
  if (!('person' in verified)) throw refusal('SHOP_TOKEN_REFUSED', `The token of the shop is ${verified.failure}`)
  if (verified.person !== person) throw refusal('SHOP_TOKEN_REFUSED', 'The token of the shop is somebody else’s')
}

/** A cart as the app reads it: by seller, with today's prices and stock. */
export function readable(cart: Cart, context: Pick<Context, 'headers'>) {
  const lines = cart.lines.flatMap(({ itemId, quantity }) => {
    const found = itemOf(itemId)
    if (!found) return []
    const { product, item } = found
    const priceAmount = priceOf(product)
    const state = item.stock === 0 ? 'UNAVAILABLE' : item.stock < quantity ? 'INSUFFICIENT_STOCK' : 'AVAILABLE'
    return [
      {
        itemId,
        productId: product.id,
        name: product.name,
        imageUrl: pictureUrl(context, 'product', product.icon),
        quantity,
        state,
        isSelected: state === 'AVAILABLE',
        offer: {
          priceAmount,
          priceWithoutDiscount: product.listPrice,
          discountAmount: product.listPrice - priceAmount,
          availableQuantity: item.stock,
        },
        store: product.store,
      },
    ]
  })
  return {
    checkoutDetails: {
      countItems: countOf(cart),
      hasInsufficientStockItems: lines.some(({ state }) => state === 'INSUFFICIENT_STOCK'),
    },
    itemsBySeller: [...Map.groupBy(lines, ({ store }) => store)].flatMap(([slug, items]) => {
      const store = storeOf(slug)
      if (!store) return []
      const total = items.reduce((sum, { offer, quantity }) => sum + offer.priceAmount * quantity, 0)
      const seller = { id: slug, name: store.name }
      return [{ ally: allyOf(store, context), seller, items, ...freeShipping(store.freeShippingFrom, total) }]
    }),
  }
}

function freeShipping(minimum: number | null, total: number) {
  if (minimum === null) return {}
  const remaining = Math.max(0, minimum - total)
  const formattedMinimum = money(minimum).formatted.full
  return {
    freeShippingMinimumAmount: minimum,
    formattedFreeShippingMinimumAmount: formattedMinimum,
    freeShippingInfo: {
      baselineMinimumAmount: minimum,
      formattedBaselineMinimumAmount: formattedMinimum,
      remainingAmount: remaining,
      formattedRemainingAmount: money(remaining).formatted.full,
    },
  }
}
