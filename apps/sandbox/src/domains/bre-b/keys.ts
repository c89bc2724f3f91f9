import { randomInt, randomUUID } from 'node:crypto'
import type { Person, StateOf } from '../../core/domain.ts'
import { allPeople } from '../../core/people.ts'

export type KeyType = 'ALPHANUMERIC' | 'IDENTIFICATION' | 'MAIL' | 'MERCHANT_CODE' | 'PHONE'
export type Key = { id: string; type: KeyType; value: string; status: 'ACTIVE' | 'BLOCKED'; createdAt: Date }

/** What has begun with the keys of an account, and when it ends. A key in the making isn't among the keys yet. */
type Operation = { type: KeyType; makes?: string; endsAt: number; finish: () => void }

type Keys = {
  keys: Key[]
  operations: Operation[]
  /** Another bank's, which nobody learns before they want to have the key here. */
  elsewhere: KeyType[]
  /** Known to be out of reach. */
  refused: KeyType[]
  /** What the scheme itself chooses for this person. */
  alias: string
  merchantCode: string
}

export const breBState = ({ like, firstName, phone, email, nationalId }: Person): Keys => ({
  keys: firstKeys[like]?.({ phone, email, nationalId }) ?? [],
  operations: [],
  elsewhere: like === 'nubia' ? ['PHONE'] : [],
  refused: like === 'eliecer' ? offered : [],
  alias: `@${firstName
    .normalize('NFD')
    .toUpperCase()
    .replace(/[^A-Z]/g, '')}${randomUUID().slice(0, 4)}`,
  merchantCode: merchantCode(),
})

const firstKeys: Record<string, (own: Pick<Person, 'phone' | 'email' | 'nationalId'>) => Key[]> = {
  sofia: ({ phone }) => [newKey('PHONE', phone)],
  ruben: ({ phone }) => [{ ...newKey('PHONE', phone), status: 'BLOCKED' }],
  maruja: ({ phone, email, nationalId }) => [
    newKey('PHONE', phone),
    newKey('MAIL', email),
    { ...newKey('IDENTIFICATION', nationalId), status: 'BLOCKED' },
    newKey('ALPHANUMERIC', `@TEJIDOS${nationalId.slice(-4)}`),
    newKey('MERCHANT_CODE', merchantCode()),
  ],
}

const merchantCode = () => `00${String(randomInt(1e8)).padStart(8, '0')}`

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

/** A person's keys as they are by now. */
export function keysOf(person: Person, stateOf: StateOf) {
  const state = stateOf(breBState, person)
  const ended = state.operations.filter(({ endsAt }) => endsAt <= Date.now())
  state.operations = state.operations.filter((operation) => !ended.includes(operation))
  for (const { finish } of ended) finish()
  return state
}

/** Begins to change a key; it ends as the person's settings say. */
export function begin(
  { keyChange, keyChangeSeconds }: Person,
  { operations }: Keys,
  { finish, ...operation }: Omit<Operation, 'endsAt'>,
) {
  operations.push({
    ...operation,
    endsAt: Date.now() + keyChangeSeconds * 1000,
    finish: keyChange === 'works' ? finish : () => {},
  })
}

export function keyOwner(value: string, stateOf: StateOf) {
  for (const person of allPeople()) {
    const key = keysOf(person, stateOf).keys.find((known) => known.value === value)
    if (key) return { person, key }
  }
  return undefined
}

/** A merchant's code is for shops: it shows only where there is one. */
const offered: KeyType[] = ['PHONE', 'MAIL', 'IDENTIFICATION', 'ALPHANUMERIC']

/** What the account has, can have, and can't have because it is another account's or isn't proved to be theirs. */
export function keysAnswer(person: Person, stateOf: StateOf) {
  const { keys, operations, refused } = keysOf(person, stateOf)
  const entry = (type: KeyType, registrationStatus: string, registeredKey: Key | null = null) => ({
    type,
    registrationStatus,
    suggestedKeyValue: ownValue[type](person, stateOf),
    registeredKey: registeredKey && { ...registeredKey, createdAt: registeredKey.createdAt.toISOString() },
  })
  const isInTheMaking = (type: KeyType) => operations.some(({ type: known, makes }) => makes && known === type)
  const isFree = (type: KeyType) =>
    !refused.includes(type) &&
    !keyOwner(ownValue[type](person, stateOf), stateOf) &&
    (type !== 'MAIL' || person.isEmailVerified)
  const open = offered.filter((type) => !keys.some((key) => key.type === type))
  return {
    keysAvailableToRegister: open
      .filter(isFree)
      .map((type) => entry(type, isInTheMaking(type) ? 'IN_PROGRESS' : 'AVAILABLE')),
    keysAlreadyRegistered: keys.map((key) => entry(key.type, 'REGISTERED', key)),
    keysNotAvailableToRegister: open.filter((type) => !isFree(type)).map((type) => entry(type, 'NOT_AVAILABLE')),
  }
}
