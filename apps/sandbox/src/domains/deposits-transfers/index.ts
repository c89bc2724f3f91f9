import { dateAndTime } from '../../core/dates.ts'
import type { Context, Domain, Person } from '../../core/domain.ts'
import { notFound } from '../../core/errors.ts'
import { money } from '../../core/money.ts'
import { ownAccount } from '../deposits/ledger.ts'
import { depositsState, type PsePayment } from '../deposits/state.ts'
import { matches } from '../marketplace/catalogue.ts'
import { pictureUrl } from '../pictures/address.ts'
import { banks } from './banks.ts'
import { sendInternally, sendToBank, sendToKey } from './transfers.ts'

type FavoriteAccount = { id: string; number: string; type: string; method: string; bankId: string }
type Favorite = { id: string; nickname: string; name: string; documentNumber: string; accounts: FavoriteAccount[] }

const favorite = (id: string, nickname: string, name: string, documentNumber: string, bankId: string): Favorite => ({
  id,
  nickname,
  name,
  documentNumber,
  accounts: [
    {
      id: `${id}-1`,
      number: `${documentNumber.slice(-6)}4410`,
      type: bankId === 'bolsi' ? 'ELECTRONIC_DEPOSIT' : 'SAVINGS',
      method: bankId === 'kuvo' ? 'INTERNAL' : 'ACH',
      bankId,
    },
  ],
})

export const transfersState = ({ like }: Person): { favorites: Favorite[] } => ({
  favorites: ['sofia', 'carlos'].includes(like)
    ? [
        favorite('mama', 'Mamá', 'Beatriz Duque Londoño', '43512876', 'banco-del-paramo'),
        favorite('arriendo', 'Arriendo', 'Inmobiliaria El Roble', '900412776', 'banco-ribera'),
        favorite('julian', 'Juli', 'Julián Herrera Duque', '1152443908', 'kuvo'),
        favorite('nata', 'Nata', 'Natalia Pineda Cruz', '1020448213', 'bolsi'),
      ]
    : [],
})

const statusDetails = { PENDING: 'Pendiente', SUCCEED: 'Aprobado', REJECTED: 'Rechazado' }

function psePayment(transactionId: string, { person, stateOf }: Context) {
  const payment = stateOf(depositsState, person).psePayments.find((known) => known.transactionId === transactionId)
  if (!payment) throw notFound('There is no such transaction')
  return payment
}

export default {
  state: transfersState,
  resolvers: {
    Query: {
      getTransactionPSEDetail: (_, { input: { transactionId } }, context) =>
        pseDetail(psePayment(transactionId, context)),

      getPseConfirmationDetails: (_, { input: { transactionId, accountId } }, context) => {
        ownAccount(accountId, context)
        const { otp, expirationDate } = psePayment(transactionId, context)
        return { otp: otp ? { code: otp, expirationDate: expirationDate.toISOString() } : null }
      },

      getThreeDsConfirmationDetails: (_, { input: { confirmationId } }, { person, stateOf }) => {
        const purchase = stateOf(depositsState, person).cardPurchases.find(
          (known) => known.confirmationId === confirmationId,
        )
        if (!purchase) throw notFound('There is no such confirmation')
        return {
          amount: money(purchase.amount),
          lastFourCardDigits: purchase.cardLastFour,
          creationDate: dateAndTime(purchase.createdAt),
          cardTypeLabel: 'Tarjeta débito',
          otpData: { otp: purchase.otp, expirationDate: purchase.expirationDate.toISOString() },
          seller: purchase.seller,
        }
      },

      getFavoriteAccounts: (_, { input }, { person, stateOf }) => {
        const { search, first = 20, after } = input ?? {}
        const found = stateOf(transfersState, person).favorites.filter(
          ({ nickname, name }) => !search || matches(`${nickname} ${name}`, search),
        )
        const start = after ? found.findIndex(({ id }) => id === after) + 1 : 0
        const page = found.slice(start, start + first)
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
      createInternalTransfer: (_, { createInternalTransferInput }, context) => ({
        transactionId: sendInternally(createInternalTransferInput, context).id,
      }),
      createAchTransfer: (_, { createAchTransferInput }, context) => ({
        id: sendToBank(createAchTransferInput, context).id,
      }),
      createBreBTransfer: (_, { input }, context) => ({ transactionId: sendToKey(input, context).id }),
    },

    Favorite: {
      clientId: ({ documentNumber }: Favorite) => documentNumber,
      documentType: () => 'CC',
      mainBank: ({ accounts }: Favorite) => banks.find(({ id }) => id === accounts[0]?.bankId)?.name ?? null,
      accounts: ({ accounts, name }: Favorite, _, context) =>
        accounts.map((account) => {
          const bank = banks.find(({ id }) => id === account.bankId)
          return {
            ...account,
            clientName: name,
            status: 'ACTIVE',
            bank: bank && { ...bank, logoUrl: pictureUrl(context, 'logo', bank.icon) },
          }
        }),
    },
  },
} satisfies Domain

function pseDetail({ transactionId, status, seller, sellerUrl, isRecurrent, amount, createdAt }: PsePayment) {
  const { date, time } = dateAndTime(createdAt)
  return {
    summary: {
      transactionId,
      status,
      statusDetail: statusDetails[status],
      businessUrl: sellerUrl,
      isBusinessRecurrent: isRecurrent,
      title: money(amount).formatted.full,
      subtitle: `Pago a ${seller}`,
      date: { date, time },
    },
    section: [
      {
        title: 'Detalle del pago',
        items: [
          { type: 'TEXT', label: 'Comercio', value: seller },
          { type: 'TEXT', label: 'Fecha', value: `${date}, ${time}` },
          { type: 'LINK', label: 'Sitio web', value: sellerUrl },
        ],
      },
    ],
  }
}
