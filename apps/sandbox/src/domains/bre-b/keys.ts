import { randomInt, randomUUID } from 'node:crypto'
import type { Person, StateOf } from '../../core/domain.ts'
import { allPeople } from '../../core/people.ts'

export type KeyType = 'ALPHANUMERIC' | 'IDENTIFICATION' | 'MAIL' | 'MERCHANT_CODE' | 'PHONE'
export type Key = { id: string; type: KeyType; value: string; status: 'ACTIVE' | 'BLOCKED'; createdAt: Date }

type Keys = {
  keys: Key[]
  /** What the scheme itself chooses for this person. */
  alias: string
  merchantCode: string
}

export const breBState = ({ like, firstName, phone }: Person): Keys => ({
  keys: firstKeys[like]?.(phone) ?? [],
  alias: `@${firstName
    .normalize('NFD')
    .toUpperCase()
    .replace(/[^A-Z]/g, '')}${randomUUID().slice(0, 4)}`,
  merchantCode: `00${String(randomInt(1e8)).padStart(8, '0')}`,
})

const firstKeys: Record<string, (phone: string) => Key[]> = {
  sofia: (phone) => [newKey('PHONE', phone)],
  ruben: (phone) => [{ ...newKey('PHONE', phone), status: 'BLOCKED' }],
}

export const newKey = (type: KeyType, value: string): Key => ({
  id: randomUUID(),
  type,
  value,
  status: 'ACTIVE',
  createdAt: new Date(),
})

/** The key that a person can have of each kind. */
export const ownValue: Record<KeyType, (person: Person, stateOf: StateOf) => string> = {
  PHONE: ({ phone }) => phone,
  MAIL: ({ email }) => email,
  IDENTIFICATION: ({ nationalId }) => nationalId,
  ALPHANUMERIC: (person, stateOf) => stateOf(breBState, person).alias,
  MERCHANT_CODE: (person, stateOf) => stateOf(breBState, person).merchantCode,
}

export function keyOwner(value: string, stateOf: StateOf) {
  for (const person of allPeople()) {
    const key = stateOf(breBState, person).keys.find((known) => known.value === value)
    if (key) return { person, key }
  }
  return undefined
}

/** A merchant's code is for shops: it shows only where there is one. */
const offered: KeyType[] = ['PHONE', 'MAIL', 'IDENTIFICATION', 'ALPHANUMERIC']

/** What the account has, can have, and can't have because it is another account's or isn't proved to be theirs. */
export function keysAnswer(person: Person, stateOf: StateOf) {
  const { keys } = stateOf(breBState, person)
  const entry = (type: KeyType, registrationStatus: string, registeredKey: Key | null = null) => ({
    type,
    registrationStatus,
    suggestedKeyValue: ownValue[type](person, stateOf),
    registeredKey: registeredKey && { ...registeredKey, createdAt: registeredKey.createdAt.toISOString() },
  })
  const isFree = (type: KeyType) =>
    !keyOwner(ownValue[type](person, stateOf), stateOf) && (type !== 'MAIL' || person.isEmailVerified)
  const open = offered.filter((type) => !keys.some((key) => key.type === type))
  return {
    keysAvailableToRegister: open.filter(isFree).map((type) => entry(type, 'AVAILABLE')),
    keysAlreadyRegistered: keys.map((key) => entry(key.type, 'REGISTERED', key)),
    keysNotAvailableToRegister: open.filter((type) => !isFree(type)).map((type) => entry(type, 'NOT_AVAILABLE')),
  }
}
