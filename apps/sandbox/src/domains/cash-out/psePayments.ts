/*
 * Finds a seller's payment among the caller's own, shows what it will cost and takes the one
 * answer to it. The time limit is worked out whenever standingOf is asked and isn't written back,
 * so a payment that has run out is still stored as PENDING. An answer books a movement through the
 * ledger and then fixes the status of the payment.
 */
import type { Context } from '../../core/domain.ts'
import { notFound, refusal } from '../../core/errors.ts'
import { money } from '../../core/money.ts'
import { move, taxFor } from '../deposits/ledger.ts'
import { toCents } from '../deposits/movements.ts'
import { depositsState, type PsePayment } from '../deposits/state.ts'

export function psePayment(transactionId: string, { person, stateOf }: Context) {
  const payment = stateOf(depositsState, person).psePayments.find((known) => known.transactionId === transactionId)
  if (!payment) throw notFound('There is no such transaction')
  return payment
}

/** A seller whose time is over waits for nobody's yes. */
export const standingOf = ({ status, expirationDate }: PsePayment) =>
  status === 'PENDING' && expirationDate.getTime() <= Date.now() ? 'REJECTED' : status

export function confirmationDetails(payment: PsePayment, context: Context) {
  const { amount, seller, isRecurrent, otp, expirationDate, transactionId } = payment
  // The total adds the tax to the price: where all of 199900 is taxed, 799.60 makes it 200699.60.
  const { tax } = taxFor(context, 'PSE_PAYMENT_OUT', amount)
  return {
    amountDetails: {
      gmfTaxAmount: money(tax),
      totalAmount: money(toCents(amount + tax)),
      transactionFee: money(0),
    },
    description: { businessName: seller, description: 'Pago en línea' },
    isRecurrentPayment: isRecurrent,
    isPseAvanza: true,
    references: [{ label: 'Referencia', type: 'TEXT', value: transactionId.slice(0, 8).toUpperCase() }],
    otp: otp ? { code: otp, expirationDate: expirationDate.toISOString() } : null,
  }
}

type Answer = { transactionId: string; action: 'AUTHORIZE' | 'CANCEL'; isRecurrentMerchant?: boolean | null }

/** The payment is answered once; its movement is found by its own id, also when the answer was no. */
export function answerPayment({ transactionId, action, isRecurrentMerchant }: Answer, context: Context) {
  const payment = psePayment(transactionId, context)
  // The stored status is checked first, so a payment answered in time still says ALREADY_ANSWERED
  // after its time is over.
  if (payment.status !== 'PENDING') throw refusal('ALREADY_ANSWERED', 'The payment has been answered')
  if (standingOf(payment) !== 'PENDING') throw refusal('PAYMENT_EXPIRED', 'The payment is over')
  const isRejected = action === 'CANCEL'
  // A cancelled payment is booked too, but settles at once as REJECTED.
  const { status } = move(context, {
    type: 'PSE_PAYMENT_OUT',
    amount: payment.amount,
    title: payment.seller,
    idempotencyKey: transactionId,
    settling: isRejected ? { seconds: 0, as: 'REJECTED' } : { seconds: context.person.transferSeconds, as: 'SUCCEED' },
  })
  // A yes counts only if the ledger left the movement PENDING, waiting to settle; with any other
  // status the payment is rejected.
  payment.status = isRejected || status !== 'PENDING' ? 'REJECTED' : 'SUCCEED'
  if (payment.status === 'SUCCEED' && isRecurrentMerchant) {
    const { recurringBusinesses } = context.stateOf(depositsState, context.person)
    recurringBusinesses.push({ code: transactionId, name: payment.seller, url: payment.sellerUrl })
  }
}
