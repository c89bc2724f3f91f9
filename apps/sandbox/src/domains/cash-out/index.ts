/*
 * Joins sending money out to the GraphQL schema and adds one plain route that gives the text of a
 * QR code. The resolvers hold little themselves: keys, simulations, favourites and sellers'
 * payments are handled by the modules they call, whose errors pass through as they are. What is
 * shaped here is the bank list, the paging of favourites and the fields of a Favorite, which are
 * worked out from the stored record when they are asked for.
 */
import type { Domain } from '../../core/domain.ts'
import { notFound } from '../../core/errors.ts'
import { resolveKey } from '../bre-b/holders.ts'
import { encodeQr } from '../bre-b/qr.ts'
import { ownAccount } from '../deposits/ledger.ts'
import { banks } from '../deposits-transfers/banks.ts'
import { matches } from '../marketplace/catalogue.ts'
import { pictureUrl } from '../pictures/address.ts'
import {
  addAccount,
  addFavorite,
  favoritesState,
  favoriteWith,
  ownFavorite,
  removeAccount,
  removeFavorite,
} from './favorites.ts'
import { answerPayment, confirmationDetails, psePayment } from './psePayments.ts'
import { simulate } from './simulation.ts'

/**
 * Taken from the state itself, so the field resolvers below follow when the stored shape changes.
 */
type Favorite = ReturnType<typeof favoritesState>['favorites'][number]

/**
 * The one answer for all changes to favourites. A failure doesn't come back in this shape but as a
 * thrown error.
 */
const done = { success: true, description: null, code: null }

export default {
  state: favoritesState,

  // A code that asks for money to a key: /keys/@camitorres/code?amount=38000
  routes: (app) => {
    app.get('/keys/:value/code', ({ req, text }) => {
      const amount = req.query('amount')
      // Without an amount the spread adds nothing, and the code carries the key alone.
      return text(encodeQr({ key: req.param('value'), ...(amount && { amount: Number(amount) }) }))
    })
  },

  resolvers: {
    Query: {
      getAccountByBreBKey: (_, { input: { accountId, keyValue } }, context) => {
        ownAccount(accountId, context)
        const found = resolveKey(keyValue, context)
        if (!found) throw notFound('The key belongs to nobody')
        return { ...found, resolvedAt: new Date().toISOString() }
      },

      // One bank is left out of this list only. The Favorite fields below search the full list, so
      // an account there can still show its bank.
      getBanks: (_, __, context) => ({
        banks: banks
          .filter(({ id }) => id !== 'kuvo')
          .map((bank) => ({ ...bank, logoUrl: pictureUrl(context, 'logo', bank.icon) })),
      }),

      getDocumentTypes: () => ({
        documentTypes: [
          { id: 'CC', name: 'Cédula de ciudadanía' },
          { id: 'CE', name: 'Cédula de extranjería' },
        ],
      }),

      createWithdrawalSimulation: (_, { createWithdrawalSimulationInput }, context) =>
        simulate(createWithdrawalSimulationInput, context),

      getPseConfirmationDetails: (_, { input: { transactionId, accountId } }, context) => {
        ownAccount(accountId, context)
        return confirmationDetails(psePayment(transactionId, context), context)
      },

      // An account that isn't saved gives null and no error, as that is an ordinary answer to this
      // question.
      getFavoriteAccountByAccountNumber: (_, { input }, context) =>
        favoriteWith(input?.accountNumber ?? '', context) ?? null,

      getFavoriteAccounts: (_, { input }, { person, stateOf }) => {
        const { search, first = 20, after } = input ?? {}
        const found = stateOf(favoritesState, person).favorites.filter(
          ({ nickname, name, documentNumber }) => !search || matches(`${nickname} ${name} ${documentNumber}`, search),
        )
        // The cursor is the id of the last favourite seen, and the page starts right after it:
        // found at index 19, it gives 20. An unknown cursor gives -1 + 1 = 0, the first page
        // again.
        const start = after ? found.findIndex(({ id }) => id === after) + 1 : 0
        const page = found.slice(start, start + first)
        // With 6 favourites and pages of 4, the first has a next one because 0 + 4 < 6; the second
        // starts at 4, and 8 < 6 ends it. An empty page has null for both cursors.
        return {
          edges: page.map((node) => ({ cursor: node.id, node })),
          pageInfo: {
            hasNextPage: start + first < found.length,
            startCursor: page[0]?.id ?? null,
            endCursor: page.at(-1)?.id ?? null,
          },
        }
      },
    },

    Mutation: {
      addDepositsFavorite: (_, { input }, context) => {
        addFavorite(input, context)
        return done
      },
      addFavoriteAccount: (_, { input }, context) => {
        addAccount(input, context)
        return done
      },
      updateFavoriteAccount: (_, { input: { favoriteId, nickname } }, context) => {
        // ownFavorite hands back the stored object, so setting the field is all it takes to save
        // it.
        ownFavorite(favoriteId, context).nickname = nickname
        return done
      },
      // Taking away the last account removes the favourite as well, so its id may be unknown after
      // this call.
      deleteFavoriteAccount: (_, { input }, context) => {
        removeAccount(input, context)
        return done
      },
      deleteDepositsFavorite: (_, { input: { favoriteId } }, context) => {
        removeFavorite(favoriteId, context)
        return done
      },
      // Success means that the answer was taken, for CANCEL as much as for AUTHORIZE. A payment
      // already answered or expired throws instead.
      authorizePseTransaction: (_, { input }, context) => {
        answerPayment(input, context)
        return { success: true }
      },
    },

    Favorite: {
      clientId: ({ documentNumber }: Favorite) => documentNumber,
      documentType: () => 'CC',
      // The first account counts as the main one. Added accounts go to the end, so this changes
      // only when the first is removed.
      mainBank: ({ accounts }: Favorite) =>
        banks.find(({ achCode }) => achCode === accounts[0]?.bankCode)?.name ?? null,
      accounts: ({ accounts, name }: Favorite, _, context) =>
        accounts.map((account) => {
          // The stored account has just the bank's code. If no bank has that code, the account is
          // still listed, without a bank.
          const bank = banks.find(({ achCode }) => achCode === account.bankCode)
          return {
            ...account,
            clientName: name,
            status: 'ACTIVE',
            // A favourite names its bank as transfers do.
            bank: bank && { ...bank, id: bank.achCode, logoUrl: pictureUrl(context, 'logo', bank.icon) },
          }
        }),
    },
  },
} satisfies Domain
