import type { Context, Domain } from '../../core/domain.ts'
import { accountAnswer, pocketAnswer } from '../deposits/answers.ts'
import { accountOf, ownAccount } from '../deposits/ledger.ts'
import { yearlyRate } from '../deposits/yields.ts'
import { categories } from './categories.ts'
import { createPocket, createSelfTransfer, deletePocket, findPocket, freeSlots, updatePocket } from './pockets.ts'

/** What changes a pocket or moves money demands a key. */
function keyed<Input, Answer>(change: (input: Input, context: Context) => Answer) {
  return (_: unknown, { input }: { input: Input }, context: Context) => {
    void context.idempotencyKey
    return change(input, context)
  }
}

export default {
  people: {
    elisa: {
      nationalId: '1000000028',
      phone: '3000000028',
      email: 'elisa@correo.test',
      firstName: 'Elisa',
      firstLastName: 'Montoya',
      secondLastName: 'Gil',
      role: 'LEAD',
      about: 'Ahorra en todos los bolsillos que puede tener',
      savingsStage: 'ACTIVE',
    },
  },

  resolvers: {
    Query: {
      getAccountV2: (_, { input: { identifier } }, context) => {
        const pocket = findPocket(identifier, context)
        if (pocket) return { account: { __typename: 'DepositsPocket', ...pocketAnswer(pocket, context) } }
        const account = accountOf(context)
        if (!account || account.accountId !== identifier) return null
        return { account: { __typename: 'DepositsAccountDetail', ...accountAnswer(account, context) } }
      },

      getPocketsAvailability: (_, { input }, context) => {
        ownAccount(input.accountId, context)
        const slots = freeSlots(context)
        const message = slots > 0 ? `Puedes crear ${slots} más` : 'Ya tienes todos los bolsillos que puedes tener'
        return { slots, message, interestRate: yearlyRate }
      },

      listPocketCategories: () => ({ categories }),
    },

    Mutation: {
      createPocket: keyed(createPocket),
      createSelfTransfer: keyed(createSelfTransfer),
      updatePocket: keyed(updatePocket),
      deletePocket: (_, { input }, context) => deletePocket(input, context),
    },
  },
} satisfies Domain
