import { daysUntil, inDays } from '../../core/dates.ts'
import type { Person } from '../../core/domain.ts'
import { stateOf } from '../../core/state.ts'
import { creditLineOf } from '../challenges/challenge.ts'
import { type Instalment, isOverdue, type Loan, openInstalmentsOf, stateOfLoan, statusOf } from './loan.ts'
import { lendingState } from './state.ts'

const SMALLEST_PURCHASE = 35_000
/** Days before its date on which an instalment is billed. */
const BILLED = 15
/** Days of delay that are let pass, and those after which hardly anybody pays any more. */
const TOLERATED = 5
const THRESHOLD = 60

const isActive = (loan: Loan) => ['CURRENT', 'OVERDUE'].includes(stateOfLoan(loan))
const totalOf = ({ principal, interest }: Instalment) => principal + interest
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)

/** An offer is a line too, until it ends or has been used. */
const offeredLineOf = ({ hasUsedPreapproval, preapprovalDays, preapprovalAmount }: Person) =>
  hasUsedPreapproval || preapprovalDays <= 0 ? 0 : preapprovalAmount

/** The credit line as the loans leave it; the person's own settings go first. */
export function cupoOf(person: Person, loans: Loan[]) {
  const { creditLineState, creditLineReason } = person
  const creditLine = person.role === 'PREAPPROVED_USER' ? offeredLineOf(person) : person.creditLine
  const active = loans.filter(isActive)
  // A larger credit stands beside the line.
  const used = sum(active.filter(({ evaluationType }) => evaluationType === 'PAGO').map(unpaidPrincipalOf))
  const remainingBalance = Math.max(0, creditLine - used)
  return {
    isPurchaseAffordable: remainingBalance >= SMALLEST_PURCHASE,
    remainingBalance,
    state: creditLineState
      ? { value: creditLineState, reason: creditLineReason }
      : stateAfter(Math.max(0, ...active.map((loan) => statusOf(loan).daysPastDue)), creditLine),
    usedKuvoCupo: used,
    totalKuvoCupo: creditLine,
  }
}

/** The same with what they really borrowed, and with what their challenges have added to the line. */
export const cupoToday = (person: Person) =>
  cupoOf({ ...person, creditLine: creditLineOf(person, { stateOf }) }, stateOf(lendingState, person).loans)

const unpaidPrincipalOf = (loan: Loan) => statusOf(loan).unpaidPrincipal

function stateAfter(daysPastDue: number, creditLine: number) {
  if (daysPastDue > THRESHOLD) return { value: 'FROZEN', reason: 'DELINQUENCY_THRESHOLD' }
  if (daysPastDue > TOLERATED) return { value: 'FROZEN', reason: 'DELINQUENCY' }
  return { value: creditLine > 0 ? 'AVAILABLE' : 'NOT_ASSIGNED', reason: null }
}

/** What the person has to pay, and until when. */
export function financialStatusOf({ automaticDebit }: Person, loans: Loan[]) {
  const active = loans.filter(isActive)
  const open = active.flatMap(openInstalmentsOf).sort((a, b) => a.dueDate.getTime() - b.dueDate.getTime())
  const [oldest] = open.filter(isOverdue)
  const toCome = open.filter((instalment) => !isOverdue(instalment))
  const [next] = toCome
  // Each purchase keeps its own dates: what is due later than that isn't asked for yet.
  const isNext = ({ dueDate }: Instalment) => next !== undefined && daysUntil(dueDate) === daysUntil(next.dueDate)
  const billed = toCome.filter((instalment) => isNext(instalment) && daysUntil(instalment.dueDate) <= BILLED)
  const delinquencyBalance = sum(active.map((loan) => statusOf(loan).delinquencyBalance))

  return {
    clientSegment: segmentOf(active),
    fullPayment: sum(active.map((loan) => statusOf(loan).fullPayment)),
    minPayment: delinquencyBalance + sum(billed.map(totalOf)),
    payDay: next?.dueDate ?? null,
    nextCalculationDate: next ? inDays(-BILLED, next.dueDate) : null,
    paymentStatus: paymentStatusOf(oldest, next),
    pastPayDay: oldest?.dueDate ?? null,
    automaticPayment: {
      isConnected: automaticDebit !== null,
      debitDay: (automaticDebit && next?.dueDate) ?? null,
      currentTransactionStatus: automaticDebit === 'SCHEDULED' ? null : automaticDebit,
    },
    delinquencyBalance,
    isInFinalInstallment: active.length > 0 && open.length === active.length,
  }
}

function segmentOf(active: Loan[]) {
  if (active.length === 0) return 'NO_ACTIVE_LOANS'
  if (active.some((loan) => stateOfLoan(loan) === 'OVERDUE')) return 'OVERDUE_LOANS'
  return active.some(({ monthlyRate }) => monthlyRate > 0) ? 'INTEREST_LOANS' : 'NO_INTEREST_LOANS'
}

function paymentStatusOf(oldest?: Instalment, next?: Instalment) {
  const daysLeft = next ? daysUntil(next.dueDate) : Number.POSITIVE_INFINITY
  if (oldest) {
    const daysPastDue = -daysUntil(oldest.dueDate)
    if (daysPastDue > THRESHOLD) return 'OVERDUE_THRESHOLD'
    if (daysPastDue <= TOLERATED) return 'SOFT_OVERDUE'
    return daysLeft <= 7 ? 'OVERDUE_CLOSE_DUE_DATE' : 'OVERDUE'
  }
  if (!next) return 'COMPLETED'
  if (daysLeft === 0) return 'DUE_DATE'
  return daysLeft <= BILLED ? 'PENDING' : 'UP_TO_DATE'
}
