import { randomUUID } from 'node:crypto'
import type { Context, Person } from '../../core/domain.ts'
import { notFound } from '../../core/errors.ts'
import { findPerson } from '../../core/people.ts'
import { stateOf } from '../../core/state.ts'
import { type Address, addressesFor } from './addresses.ts'
import { type Cart, emptyCart, filledCartFor } from './carts.ts'

export type State = { cart: Cart; addresses: Address[] }

export const cartState = (person: Person): State => ({
  cart: filledCartFor(person),
  addresses: person.hasAddresses ? addressesFor(person) : [],
})

/** Whoever isn't logged in has a cart and addresses too; they stay with the phone. */
const guests = new Map<string, State>()

export function guestStateOf(deviceId: string) {
  const state = guests.get(deviceId) ?? { cart: emptyCart(randomUUID()), addresses: [] }
  guests.set(deviceId, state)
  return state
}

export const deviceIdOf = ({ headers }: Pick<Context, 'headers'>) => headers.get('x-kuvo-device-id') ?? ''

export const callersState = (context: Context) =>
  context.visitor ? context.stateOf(cartState, context.person) : guestStateOf(deviceIdOf(context))

/** Of a person, by anything that names them, or of a phone. */
export function stateAt(who: string) {
  const person = findPerson(who)
  return person ? stateOf(cartState, person) : guestStateOf(who)
}

export function guestCartWith(id: string | null | undefined) {
  const state = [...guests.values()].find(({ cart }) => cart.id === id)
  if (!state) throw notFound('There is no such cart')
  return state.cart
}
