import { randomUUID } from 'node:crypto'
import type { Domain, Person, StateOf } from '../../core/domain.ts'
import { badInput, notFound, refusal } from '../../core/errors.ts'
import { allPeople } from '../../core/people.ts'
import { fullName } from '../../core/person.ts'
import { accountOf, ownAccount } from '../deposits/ledger.ts'
import { decodeQr } from './qr.ts'

type KeyType = 'ALPHANUMERIC' | 'IDENTIFICATION' | 'MAIL' | 'MERCHANT_CODE' | 'PHONE'
type Key = { id: string; type: KeyType; value: string; status: 'ACTIVE' | 'BLOCKED'; createdAt: Date }

export const breBState = ({ like, phone }: Person): { keys: Key[] } => ({
  keys: like === 'sofia' ? [newKey('PHONE', phone)] : [],
})

const newKey = (type: KeyType, value: string): Key => ({
  id: randomUUID(),
  type,
  value,
  status: 'ACTIVE',
  createdAt: new Date(),
})

/** The key that a person can have of each kind. */
const ownValue: Record<KeyType, (person: Person) => string> = {
  PHONE: ({ phone }) => phone,
  MAIL: ({ email }) => email,
  IDENTIFICATION: ({ nationalId }) => nationalId,
  ALPHANUMERIC: ({ firstName }) => `@${firstName.toUpperCase().replace(/[^A-Z]/g, '')}${randomUUID().slice(0, 4)}`,
  MERCHANT_CODE: () => `00${Date.now() % 1e8}`,
}

export default {
  state: breBState,
  resolvers: {
    Query: {
      getDecodedBreBQr: (_, { input: { accountId, qrCode } }, context) => {
        ownAccount(accountId, context)
        const payment = decodeQr(qrCode.content)
        if (!payment) throw badInput('This is not a payment code')
        const { person, key } = keyOwner(payment.key, context.stateOf) ?? {}
        const account = person && accountOf({ person, stateOf: context.stateOf })
        if (!person || !key || !account) throw notFound('The key belongs to nobody')
        return {
          qrCodeType: payment.amount === undefined ? 'STATIC' : 'DYNAMIC',
          creditor: {
            key,
            keyResolutionId: randomUUID(),
            account: {
              bankCode: 'kuvo',
              bankName: 'Kuvo',
              accountType: 'SAVINGS',
              accountNumber: account.accountNumber,
              accountHolderName: fullName(person),
              documentType: 'CC',
              documentNumber: person.nationalId,
            },
          },
          payment: {
            id: randomUUID(),
            transactionAmount: payment.amount ?? null,
            transactionCurrency: 'COP',
            receiverCity: payment.city ?? null,
          },
        }
      },
    },

    Mutation: {
      addBreBKey: (
        _,
        { input: { accountId, type, value } }: { input: { accountId: string; type: KeyType; value?: string } },
        context,
      ) => {
        const { idempotencyKey: transactionId } = context
        ownAccount(accountId, context)
        const { keys } = context.stateOf(breBState, context.person)
        if (keys.some((key) => key.type === type)) throw refusal('KEY_TYPE_TAKEN', 'The account has a key of this kind')
        const wanted = value ?? ownValue[type](context.person)
        if (keyOwner(wanted, context.stateOf)) throw refusal('KEY_IN_USE', 'The key belongs to another account')
        keys.push(newKey(type, wanted))
        return { transactionId }
      },

      blockBreBKey: (_, { input: { accountId, keyId, status } }, context) => {
        const { idempotencyKey: transactionId } = context
        ownAccount(accountId, context)
        ownKey(context.stateOf(breBState, context.person).keys, keyId).status = status
        return { transactionId }
      },

      deleteBreBKey: (_, { input: { accountId, keyId } }, context) => {
        const { idempotencyKey: transactionId } = context
        ownAccount(accountId, context)
        const { keys } = context.stateOf(breBState, context.person)
        keys.splice(keys.indexOf(ownKey(keys, keyId)), 1)
        return { transactionId }
      },
    },
  },
} satisfies Domain

function ownKey(keys: Key[], id: string) {
  const key = keys.find((known) => known.id === id)
  if (!key) throw notFound('The account has no such key')
  return key
}

function keyOwner(value: string, stateOf: StateOf) {
  for (const person of allPeople()) {
    const key = stateOf(breBState, person).keys.find((known) => known.value === value)
    if (key) return { person, key }
  }
  return undefined
}
