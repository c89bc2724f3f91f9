import { randomUUID } from 'node:crypto'
import type { Domain } from '../../core/domain.ts'
import { badInput, refusal } from '../../core/errors.ts'
import { keysOf } from '../bre-b/keys.ts'
import { encodeQr } from '../bre-b/qr.ts'
import { ownAccount } from '../deposits/ledger.ts'
import { bankPage } from './bankPage.ts'
import { pseBanks } from './banks.ts'
import { beginDeposit, cashInState } from './deposits.ts'
import { qrPicture } from './qrPicture.ts'

export default {
  state: cashInState,
  routes: bankPage,

  resolvers: {
    Query: {
      getAchPseBanks: (_, __, { person, headers }) => ({
        // Asking for the person refuses guests.
        banks:
          person &&
          pseBanks.map(({ logo, ...bank }) => ({
            ...bank,
            logoUrl: logo ? `http://${headers.get('host')}/images/banks/${logo}.png` : null,
          })),
      }),
    },

    Mutation: {
      initiateDeposit: (_, { input }, context) => {
        if (!context.idempotencyKey) throw badInput('A deposit needs a key')
        const { id, isTooMuch } = beginDeposit(input, context)
        return {
          transactionId: id,
          status: isTooMuch ? 'FAIL_EXCEEDLIMIT' : 'SUCCESS',
          pseRedirectUrl: isTooMuch ? null : `http://${context.headers.get('host')}/pse-deposits/${id}`,
        }
      },

      createBreBQr: (_, { input: { accountId, amount } }, context) => {
        const { idempotencyKey: paymentId, person, stateOf } = context
        ownAccount(accountId, context)
        const key = keysOf(person, stateOf).keys.find(({ status }) => status === 'ACTIVE')
        if (!key) throw refusal('KEY_REQUIRED', 'The account has no key that takes money')
        const emvContent = encodeQr({ key: key.value, amount: amount || undefined })
        return {
          qrCodeType: amount ? 'DYNAMIC' : 'STATIC',
          emvContent,
          qrCodeImageText: key.value,
          qrCodeImageContent: qrPicture(emvContent),
          paymentId: paymentId || randomUUID(),
          createdAt: new Date().toISOString(),
        }
      },
    },
  },
} satisfies Domain
