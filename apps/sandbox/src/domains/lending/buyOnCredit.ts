import { randomUUID } from 'node:crypto'
import type { Person } from '../../core/domain.ts'
import { badInput } from '../../core/errors.ts'
import { stateOf } from '../../core/state.ts'
import { storeOf } from '../marketplace/catalogue.ts'
import { cupoToday } from './credit.ts'
import { idOf } from './ids.ts'
import type { Loan } from './loan.ts'
import { lendingState } from './state.ts'

export const USUAL_RATE = 0.0185

/** Somebody buys and pays with their credit line, or with a larger credit beside it. */
export function buyOnCredit(person: Person, purchase: Partial<Loan>): Loan {
  if (!purchase.store || !storeOf(purchase.store)) throw badInput('There is no such store')
  return borrow(person, { ...purchase, store: purchase.store })
}

export function borrow(person: Person, { amount, term = 3, ...rest }: Partial<Loan> & Pick<Loan, 'store'>): Loan {
  const { loans } = stateOf(lendingState, person)
  const { state, remainingBalance } = cupoToday(person)
  const isAffordable = rest.evaluationType === 'FINANCIA' || (amount ?? 0) <= remainingBalance
  if (state.value !== 'AVAILABLE' || !amount || amount <= 0 || !isAffordable) {
    throw badInput('The credit line doesn’t allow this loan')
  }
  const loan: Loan = {
    id: idOf(randomUUID()),
    amount,
    term,
    monthlyRate: USUAL_RATE,
    evaluationType: 'PAGO',
    originationDate: new Date(),
    paidInstalments: 0,
    ...rest,
  }
  loans.unshift(loan)
  // The offer of a larger credit is good for one purchase.
  if (loan.evaluationType === 'FINANCIA') person.zuveriSegment = null
  // With the first purchase an offer becomes a credit line.
  if (person.role === 'PREAPPROVED_USER') {
    Object.assign(person, { role: 'CLIENT_USER', creditLine: person.preapprovalAmount, hasUsedPreapproval: true })
  }
  return loan
}
