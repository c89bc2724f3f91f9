import { randomUUID } from 'node:crypto'
import { daysUntil, inMonths } from '../../core/dates.ts'
import { badInput, refusal } from '../../core/errors.ts'
import { sendMessage } from '../../core/inbox.ts'
import { money } from '../../core/money.ts'
import type { Person } from '../../core/person.ts'
import { stateOf } from '../../core/state.ts'
import { borrow } from '../lending/buyOnCredit.ts'
import { cupoToday } from '../lending/credit.ts'
import { isTopUp, type Loan, openInstalmentsOf, stateOfLoan, statusOf, TOP_UP } from '../lending/loan.ts'
import { lendingState } from '../lending/state.ts'
import { isSoldFor, operators } from './operators.ts'

interface TopUp {
  paymentId: string
  operationId: string
  companyCode: string
  phoneNumber: string
  amount: number
  date: Date
  status: 'PENDING' | 'CONFIRMED' | 'FAILED'
  /** The loan that pays for it. */
  applicationId: string
}

export interface TopUpInput {
  companyCode: string
  productId: string
  phoneNumber: string
  amount: number
}

/** The latest first. What somebody has topped up before went to their own phone. */
export const topUpsState = (person: Person): TopUp[] =>
  lendingState(person)
    .loans.filter(isTopUp)
    .map(({ id, store, amount, originationDate }) => ({
      paymentId: `pago-${id}`,
      operationId: `recarga-${id}`,
      companyCode: store.slice(TOP_UP.length),
      phoneNumber: person.phone,
      amount,
      date: originationDate,
      status: 'CONFIRMED' as const,
      applicationId: id,
    }))
    .sort((a, b) => b.date.getTime() - a.date.getTime())

const owedFor = (person: Person) =>
  stateOf(lendingState, person).loans.filter(
    (loan) => isTopUp(loan) && ['CURRENT', 'OVERDUE'].includes(stateOfLoan(loan)),
  )

/** All top-ups until this day are paid together on it. */
export function nextPaymentDate(person: Person) {
  const open = owedFor(person)
    .flatMap(openInstalmentsOf)
    .map(({ dueDate }) => dueDate)
    .filter((dueDate) => daysUntil(dueDate) >= 0)
    .sort((a, b) => a.getTime() - b.getTime())
  return open[0] ?? inMonths(1)
}

export const usedForTopUps = (person: Person) =>
  owedFor(person).reduce((sum, loan) => sum + statusOf(loan).unpaidPrincipal, 0)

/** It is owed from now on, whatever the operator still has to say. */
export function topUp(person: Person, { companyCode, productId, phoneNumber, amount }: TopUpInput): TopUp {
  if (!/^3\d{9}$/.test(phoneNumber)) throw refusal('INVALID_PHONE_NUMBER', 'This is no mobile phone in Colombia')
  const product = operators
    .find((operator) => operator.companyCode === companyCode)
    ?.products.find((product) => product.productId === productId)
  if (!product) throw badInput('The operator has no such product')
  if (!isSoldFor(product, amount)) throw refusal('INVALID_AMOUNT', 'The product isn’t sold for this amount')
  const { state, remainingBalance } = cupoToday(person)
  if (state.value !== 'AVAILABLE') throw refusal('CREDIT_LINE_UNAVAILABLE', 'The credit line can’t be used')
  if (amount > remainingBalance) throw refusal('INSUFFICIENT_CREDIT', 'The credit line has less left')

  const loan = borrow(person, {
    store: TOP_UP + companyCode,
    amount,
    term: 1,
    monthlyRate: 0,
    firstDueDate: nextPaymentDate(person),
  })
  const made: TopUp = {
    paymentId: randomUUID(),
    operationId: randomUUID(),
    companyCode,
    phoneNumber,
    amount,
    date: new Date(),
    status: 'PENDING',
    applicationId: loan.id,
  }
  stateOf(topUpsState, person).unshift(made)
  setTimeout(() => conclude(person, made, loan), person.topUpSeconds * 1000).unref()
  return made
}

/** As it stands now. Whoever had a pending one may have been told its end since. */
export function findTopUp(person: Person, operationId: string) {
  const found = stateOf(topUpsState, person).find((topUp) => topUp.operationId === operationId)
  const loan = stateOf(lendingState, person).loans.find(({ id }) => id === found?.applicationId)
  const isDue = found && Date.now() - found.date.getTime() >= person.topUpSeconds * 1000
  if (isDue && loan) conclude(person, found, loan)
  return found
}

function conclude(person: Person, topUp: TopUp, loan: Loan) {
  if (topUp.status !== 'PENDING' || person.topUp === 'pending') return
  const { companyCode, phoneNumber } = topUp
  const amount = money(topUp.amount).formatted.default
  const operator = operators.find((operator) => operator.companyCode === companyCode)?.companyName
  if (person.topUp === 'arrives') {
    topUp.status = 'CONFIRMED'
    sendMessage({ to: phoneNumber, channel: 'sms', text: `${operator}: te llegó una recarga de ${amount}.` })
  } else {
    topUp.status = 'FAILED'
    loan.isCancelled = true
    const text = `No pudimos recargar ${amount} al ${phoneNumber}. Esa plata volvió a tu cupo.`
    sendMessage({ to: person.phone, channel: 'sms', text })
  }
}
