import { randomUUID } from 'node:crypto'
import type { Person } from '../../core/domain.ts'
import { badInput } from '../../core/errors.ts'
import { stateOf } from '../../core/state.ts'
import { storeOf } from '../marketplace/catalogue.ts'
import { cupoOf } from './credit.ts'
import { idOf } from './ids.ts'
import type { Loan } from './loan.ts'
import { lendingState } from './state.ts'

export const USUAL_RATE = 0.0185

/** Somebody buys and pays with their credit line, or with a larger credit beside it. */
export function buyOnCredit(person: Person, { store, amount, term = 3, ...rest }: Partial<Loan>): Loan {
  const { loans } = stateOf(lendingState, person)
  if (!store || !storeOf(store)) throw badInput('There is no such store')
  const { state, remainingBalance } = cupoOf(person, loans)
  const isAffordable = rest.evaluationType === 'FINANCIA' || (amount ?? 0) <= remainingBalance
  if (state.value !== 'AVAILABLE' || !amount || amount <= 0 || !isAffordable) {
    throw badInput('The credit line doesn’t allow this purchase')
  }
  const purchase: Loan = {
    id: idOf(randomUUID()),
    store,
    amount,
    term,
    monthlyRate: USUAL_RATE,
    evaluationType: 'PAGO',
    originationDate: new Date(),
    paidInstalments: 0,
    ...rest,
  }
  loans.unshift(purchase)
  return purchase
}
