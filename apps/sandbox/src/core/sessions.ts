import type { Person } from './person.ts'

const UUID = /^[0-9a-f]{8}-[0-9a-f]{4}-[1-8][0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/i

export const isUuid = (text: string | null) => UUID.test(text ?? '')

const haveSession = new WeakSet<Person>()

export const noteSession = (person: Person) => haveSession.add(person)

/** From the first session on, every request of a person tells which one it belongs to. */
export const lacksSession = (person: Person, headers: Headers) =>
  haveSession.has(person) && !isUuid(headers.get('x-kuvo-session-id'))
