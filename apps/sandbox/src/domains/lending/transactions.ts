import { dayText } from '../../core/dates.ts'
import type { Context } from '../../core/domain.ts'
import { money } from '../../core/money.ts'
import { logoOf, operators } from '../bill-payments/operators.ts'
import { storeOf } from '../marketplace/catalogue.ts'
import { allyOf } from '../marketplace/stores.ts'
import { shortIdOf } from './ids.ts'
import { CASH_ADVANCE, stateOfLoan, statusOf, TOP_UP } from './loan.ts'
import { type LendingState, type Purchase, totalOf } from './state.ts'

const inPesos = (amount: number) => money(amount).formatted.full

export function allyBySlug(slug: string, context: Pick<Context, 'headers'>) {
  if (slug === CASH_ADVANCE) return { slug, name: 'Avance de efectivo', logo: null }
  const operator = operators.find(({ companyCode }) => slug === TOP_UP + companyCode)
  if (operator) return { slug, name: `Recarga ${operator.companyName}`, logo: logoOf(operator, context) }
  const store = storeOf(slug)
  return store ? allyOf(store, context) : { slug, name: null, logo: null }
}

/** Everything that moved on the credit line, the latest first. */
export function transactionsOf({ loans, payments, purchases }: LendingState, types: string[], context: Context) {
  const all = [
    ...payments.map((payment) => ({
      __typename: 'PaymentTransaction',
      type: 'PAYMENT',
      id: payment.id,
      clientPaymentId: payment.id,
      amount: inPesos(totalOf(payment)),
      when: payment.date,
    })),
    ...loans.map((loan) => {
      const { unpaidPrincipal } = statusOf(loan)
      return {
        __typename: 'BnplTransaction',
        type: 'BNPL',
        id: loan.id,
        loanId: loan.id,
        ally: allyBySlug(loan.store, context),
        amount: inPesos(loan.amount),
        when: loan.originationDate,
        status: stateOfLoan(loan),
        unpaidPrincipal: inPesos(unpaidPrincipal),
        progress: Math.round(100 * (1 - unpaidPrincipal / loan.amount)),
      }
    }),
    ...purchases.map((purchase) => ({
      __typename: 'BnpnTransaction',
      type: 'BNPN',
      id: purchase.id,
      applicationId: purchase.id,
      ally: allyBySlug(purchase.store, context),
      amount: inPesos(purchase.amount),
      when: purchase.date,
      state: 'APPROVED',
    })),
  ]
  return all
    .filter(({ type }) => types.includes(type))
    .sort((a, b) => b.when.getTime() - a.when.getTime())
    .map(({ when, ...transaction }) => ({ ...transaction, date: dayText(when) }))
}

export const purchaseDetail = (purchase: Purchase, context: Context) => ({
  id: purchase.id,
  shortId: shortIdOf(purchase.id),
  ally: allyBySlug(purchase.store, context),
  paymentMethod: purchase.method,
  transactionDate: { date: dayText(purchase.date) },
  amount: inPesos(purchase.amount),
  state: 'APPROVED',
})
