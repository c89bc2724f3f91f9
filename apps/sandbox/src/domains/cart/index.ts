import type { Context, Domain, Person } from '../../core/domain.ts'
import { notFound } from '../../core/errors.ts'
import { signShopToken } from '../../core/tokens.ts'
import { type Address, addressesFor, addressFields } from './addresses.ts'
import {
  add,
  assertShopToken,
  type Cart,
  cartFor,
  countOf,
  guestCartOf,
  guestCartWith,
  type Line,
  readable,
  totalOf,
} from './carts.ts'

type State = { cart: Cart; addresses: Address[] }

export const cartState = (person: Person): State => ({ cart: cartFor(person), addresses: addressesFor(person) })

/** Whoever isn't logged in has one too. */
const cartOf = (context: Context) =>
  context.visitor ? context.stateOf(cartState, context.person).cart : guestCartOf(context)

const skuOf = ({ itemId, quantity }: Line) => ({ sku: itemId, quantity })

export default {
  state: cartState,
  resolvers: {
    Query: {
      getCartV2: (_, __, context) => ({ cart: readable(cartOf(context), context) }),
      getClientCart: async (_, __, context) => {
        await assertShopToken(context)
        const cart = cartOf(context)
        return { ...totalOf(cart), items: cart.lines.map(skuOf) }
      },
      getGuestCart: (_, { getGuestCartInput: id }) => {
        const cart = guestCartWith(id)
        return { totalItems: countOf(cart), items: cart.lines.map(skuOf) }
      },
    },
    Mutation: {
      addItemToCartV2: (_, { input: { itemId, quantity } }, context) => {
        const cart = cartOf(context)
        add(cart, itemId, quantity)
        return { cart: readable(cart, context) }
      },
      addProductToClientCart: async (_, { addProductCartInput: { sku, quantity } }, context) => {
        await assertShopToken(context)
        const cart = cartOf(context)
        add(cart, sku, quantity)
        return totalOf(cart)
      },
      createGuestCart: (_, __, context) => totalOf(guestCartOf(context)),
      addProductToGuestCart: (_, { addProductCartInput: { cartId, sku, quantity } }) => {
        const cart = guestCartWith(cartId)
        add(cart, sku, quantity)
        return totalOf(cart)
      },

      vtexLogin: async (_, __, { person }) => ({ authOmsToken: await signShopToken(person), status: 'SUCCESS' }),
      omsSessionPing: async (_, __, context) => {
        await assertShopToken(context)
        const isKnown = ['x-client-oms-session', 'x-client-oms-anonymous'].every((name) => context.headers.get(name))
        return { success: isKnown }
      },
      updateShoppingCart: async (_, { updateShoppingCartInput: id }, context) => {
        await assertShopToken(context)
        return { success: cartOf(context).id === id }
      },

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

function addressOf({ addresses }: State, id: string) {
  const address = addresses.find(({ addressId }) => addressId === id)
  if (!address) throw notFound('There is no such address')
  return address
}
