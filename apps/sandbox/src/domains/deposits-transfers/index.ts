import { dateAndTime } from '../../core/dates.ts'
import type { Domain } from '../../core/domain.ts'
import { notFound } from '../../core/errors.ts'
import { money } from '../../core/money.ts'
import { psePayment, standingOf } from '../cash-out/psePayments.ts'
import { depositsState, type PsePayment } from '../deposits/state.ts'
import { depositDetail } from '../deposits-cash-in/deposits.ts'
import { sendInternally, sendToBank, sendToKey } from './transfers.ts'

const statusDetails = { PENDING: 'Pendiente', SUCCEED: 'Aprobado', REJECTED: 'Rechazado' }

export default {
  resolvers: {
    Query: {
      getTransactionPSEDetail: (_, { input: { transactionId } }, context) =>
        depositDetail(transactionId, context) ?? pseDetail(psePayment(transactionId, context)),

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
  },
} satisfies Domain

function pseDetail(payment: PsePayment) {
  const { transactionId, seller, sellerUrl, isRecurrent, amount, createdAt } = payment
  const status = standingOf(payment)
  const { date, time } = dateAndTime(createdAt)
  return {
    summary: {
      transactionId,
      status,
      statusDetail: statusDetails[status],
      businessUrl: sellerUrl,
      isBusinessRecurrent: isRecurrent,
      title: seller,
      subtitle: 'Tu pago',
      date: { date, time },
    },
    section: [
      {
        title: 'Detalle del pago',
        items: [
          { type: 'TEXT', label: 'Comercio', value: seller },
          { type: 'TEXT', label: 'Valor', value: money(amount).formatted.full },
          { type: 'TEXT', label: 'Fecha', value: `${date}, ${time}` },
          { type: 'LINK', label: 'Sitio web', value: sellerUrl },
        ],
      },
    ],
  }
}
