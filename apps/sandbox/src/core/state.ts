/*
 * Creates a person's state for a domain on first use and hands out the same one afterwards; the
 * factory function itself is the key.
 */
import type { Person, StateFactory, StateOf } from './domain.ts'

const states = new WeakMap<Person, Map<StateFactory<unknown>, unknown>>()

export const stateOf: StateOf = <State>(
  domain: StateFactory<State> | { state: StateFactory<State> },
  person: Person,
): State => {
  const create = typeof domain === 'function' ? domain : domain.state
  const ofPerson = states.get(person) ?? new Map<StateFactory<unknown>, unknown>()
  states.set(person, ofPerson)
  // Asks for the key and not for the value, so a factory that returns undefined still runs only
  // once.
  if (!ofPerson.has(create)) ofPerson.set(create, create(person))
  return ofPerson.get(create) as State
}
