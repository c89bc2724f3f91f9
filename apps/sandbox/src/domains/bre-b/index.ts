import { randomUUID } from 'node:crypto'
import type { Domain } from '../../core/domain.ts'
import { badInput, notFound, refusal } from '../../core/errors.ts'
import { ownAccount } from '../deposits/ledger.ts'
import { resolveKey } from './holders.ts'
import { begin, breBState, type Key, type KeyType, keyOwner, keysAnswer, keysOf, newKey, ownValue } from './keys.ts'
import { payToKey } from './payments.ts'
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
    maruja: {
      nationalId: '1000000025',
      phone: '3000000025',
      email: 'maruja@correo.test',
      firstName: 'Maruja',
      firstLastName: 'Tovar',
      secondLastName: 'Arce',
      role: 'LEAD',
      about: 'Ahorra en su cuenta; tiene una llave de cada tipo',
      savingsStage: 'ACTIVE',
    },
    nubia: {
      nationalId: '1000000026',
      phone: '3000000026',
      email: 'nubia@correo.test',
      firstName: 'Nubia',
      firstLastName: 'Galindo',
      secondLastName: 'Ríos',
      role: 'LEAD',
      about: 'Ahorra en su cuenta; su celular ya es una llave en otro banco',
      savingsStage: 'ACTIVE',
    },
    eliecer: {
      nationalId: '1000000027',
      phone: '3000000027',
      email: 'eliecer@correo.test',
      firstName: 'Eliécer',
      firstLastName: 'Montoya',
      secondLastName: 'Vega',
      role: 'LEAD',
      about: 'Ahorra en su cuenta; no puede registrar ninguna llave',
      savingsStage: 'ACTIVE',
    },
  },

  // Another bank's client pays to a key: { "amount": 50000, "title": "Camila Torres" }
  routes: (app) => {
    app.post('/keys/:value/payments', async (context) =>
      context.json(payToKey(context.req.param('value'), await context.req.json()), 201),
    )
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
        const found = resolveKey(payment.key, context)
        if (!found) throw notFound('The key belongs to nobody')
        return {
          qrCodeType: payment.amount === undefined ? 'STATIC' : 'DYNAMIC',
          creditor: { ...found, keyResolutionId: randomUUID() },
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
        const { idempotencyKey: transactionId, person, stateOf } = context
        ownAccount(accountId, context)
        const state = keysOf(person, stateOf)
        const { keys, operations, elsewhere, refused } = state
        if (keys.some((key) => key.type === type) || operations.some((known) => known.makes && known.type === type)) {
          throw refusal('KEY_TYPE_TAKEN', 'The account has a key of this kind')
        }
        if (refused.includes(type)) throw refusal('KEY_NOT_AVAILABLE', 'The account can’t have this key')
        const wanted = value ?? ownValue[type](person, stateOf)
        if (elsewhere.includes(type) || keyOwner(wanted, stateOf)) {
          throw refusal('KEY_IN_USE', 'The key belongs to another account')
        }
        begin(person, state, { type, makes: wanted, finish: () => keys.push(newKey(type, wanted)) })
        return { transactionId }
      },

      blockBreBKey: (_, { input: { accountId, keyId, status } }, context) => {
        const { idempotencyKey: transactionId, person, stateOf } = context
        ownAccount(accountId, context)
        const state = keysOf(person, stateOf)
        const key = ownKey(state.keys, keyId)
        begin(person, state, {
          type: key.type,
          finish: () => {
            key.status = status
          },
        })
        return { transactionId }
      },

      deleteBreBKey: (_, { input: { accountId, keyId } }, context) => {
        const { idempotencyKey: transactionId, person, stateOf } = context
        ownAccount(accountId, context)
        const state = keysOf(person, stateOf)
        const { keys } = state
        const key = ownKey(keys, keyId)
        // Whoever asks twice has it deleted once.
        begin(person, state, { type: key.type, finish: () => keys.includes(key) && keys.splice(keys.indexOf(key), 1) })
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
