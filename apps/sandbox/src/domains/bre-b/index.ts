import { randomUUID } from 'node:crypto'
import type { Domain } from '../../core/domain.ts'
import { badInput, notFound, refusal } from '../../core/errors.ts'
import { fullName } from '../../core/person.ts'
import { accountOf, ownAccount } from '../deposits/ledger.ts'
import { breBState, type Key, type KeyType, keyOwner, keysAnswer, newKey, ownValue } from './keys.ts'
import { decodeQr } from './qr.ts'

export default {
  state: breBState,

  people: {
    ruben: {
      nationalId: '1000000024',
      phone: '3000000024',
      email: 'ruben@correo.test',
      firstName: 'Rubén',
      firstLastName: 'Caicedo',
      secondLastName: 'Lozano',
      role: 'LEAD',
      about: 'Ahorra en su cuenta; su única llave está bloqueada',
      savingsStage: 'ACTIVE',
    },
  },

  resolvers: {
    Query: {
      getAccountBreBKeys: (_, { input: { accountId } }, context) => {
        ownAccount(accountId, context)
        return keysAnswer(context.person, context.stateOf)
      },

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
        const wanted = value ?? ownValue[type](context.person, context.stateOf)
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
