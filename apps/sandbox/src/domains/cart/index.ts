import type { Context, Domain, Person } from '../../core/domain.ts'
import { badInput, notFound } from '../../core/errors.ts'
import { money } from '../../core/money.ts'
import { priceOf, productOf, storeOf } from '../marketplace/catalogue.ts'
import { allyOf } from '../marketplace/stores.ts'
import { type Address, addressesFor, addressFields } from './addresses.ts'

type Item = { productId: string; quantity: number }
type State = { items: Item[]; addresses: Address[] }

const filledCarts: Record<string, Item[]> = {
  ana: [{ productId: '7012', quantity: 1 }],
  carlos: [
    { productId: '7002', quantity: 1 },
    { productId: '7008', quantity: 2 },
    { productId: '7011', quantity: 1 },
  ],
}

export const cartState = (person: Person): State => ({
  items: structuredClone(filledCarts[person.like] ?? []),
  addresses: addressesFor(person),
})

export default {
  state: cartState,
  resolvers: {
    Query: {
      getCartV2: (_, __, context) => ({ cart: cartOf(context.stateOf(cartState, context.person).items, context) }),
      getClientCart: (_, __, { person, headers, stateOf }) => {
        if (!headers.get('x-oms-kuvo-token')) throw badInput('"x-oms-kuvo-token" must hold the token of the shop')
        const { items } = stateOf(cartState, person)
        return { cartId: `cart-${person.id}`, totalItems: countOf(items), items: items.map(skuOf) }
      },
      // Nobody can fill a guest's cart yet.
      getGuestCart: () => ({ totalItems: 0, items: [] }),
    },
    Mutation: {
      deleteShippingAddress: (_, { deleteShippingAddressInput: { addressId } }, { person, stateOf }) => {
        const state = stateOf(cartState, person)
        const { isSelected } = addressOf(state, addressId)
        state.addresses = state.addresses.filter((address) => address.addressId !== addressId)
        const [first] = state.addresses
        if (isSelected && first) first.isSelected = true
        return state
      },
      selectShippingAddress: (_, { selectShippingAddressInput: { addressId, isSelected } }, { person, stateOf }) => {
        const state = stateOf(cartState, person)
        const chosen = addressOf(state, addressId)
        if (isSelected) for (const address of state.addresses) address.isSelected = address === chosen
        else chosen.isSelected = false
        return state
      },
    },
    ShippingAddress: addressFields,
  },
} satisfies Domain

const countOf = (items: Item[]) => items.reduce((sum, { quantity }) => sum + quantity, 0)
const skuOf = ({ productId, quantity }: Item) => ({ sku: productId, quantity })

function addressOf({ addresses }: State, id: string) {
  const address = addresses.find(({ addressId }) => addressId === id)
  if (!address) throw notFound('There is no such address')
  return address
}

function cartOf(items: Item[], context: Pick<Context, 'headers'>) {
  const lines = items.flatMap(({ productId, quantity }) => {
    const product = productOf(productId)
    const offer = product && { priceAmount: priceOf(product) }
    return product && offer ? [{ itemId: productId, productId, quantity, offer, store: product.store }] : []
  })
  const groups = Map.groupBy(lines, ({ store }) => store)
  return {
    checkoutDetails: { countItems: countOf(items) },
    itemsBySeller: [...groups].flatMap(([slug, group]) => {
      const store = storeOf(slug)
      if (!store) return []
      const total = group.reduce((sum, { offer, quantity }) => sum + offer.priceAmount * quantity, 0)
      return [{ ally: allyOf(store, context), items: group, ...freeShipping(store.freeShippingFrom, total) }]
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
