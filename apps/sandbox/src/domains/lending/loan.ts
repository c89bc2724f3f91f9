import { inMonths } from '../../core/dates.ts'

const DAY = 24 * 60 * 60_000

export type Loan = {
  id: string
  /** The merchant where the money was spent. */
  store: string
  amount: number
  /** Months, one instalment each. */
  term: number
  monthlyRate: number
  evaluationType: 'PAGO' | 'FINANCIA'
  originationDate: Date
  paidInstalments: number
  isCancelled?: boolean
}

export type Instalment = { number: number; dueDate: Date; principal: number; interest: number }

/** Equal instalments: each pays the interest of the month and a growing part of the principal. */
export function instalmentsOf({ amount, term, monthlyRate, originationDate }: Loan): Instalment[] {
  const instalment = monthlyRate === 0 ? amount / term : (amount * monthlyRate) / (1 - (1 + monthlyRate) ** -term)
  let unpaid = amount
  return Array.from({ length: term }, (_, index) => {
    const interest = Math.round(unpaid * monthlyRate)
    const principal = index === term - 1 ? unpaid : Math.round(instalment) - interest
    unpaid -= principal
    return { number: index + 1, dueDate: inMonths(index + 1, originationDate), principal, interest }
  })
}

export function stateOfLoan(loan: Loan) {
  if (loan.isCancelled) return 'CANCELLED_BY_ALLY'
  const next = instalmentsOf(loan)[loan.paidInstalments]
  if (!next) return 'PAID'
  return next.dueDate.getTime() < Date.now() ? 'OVERDUE' : 'CURRENT'
}

/** What the loan amounts to today. */
export function statusOf(loan: Loan) {
  const instalments = instalmentsOf(loan)
  const paid = instalments.slice(0, loan.paidInstalments)
  const open = instalments.slice(loan.paidInstalments)
  const overdue = open.filter(({ dueDate }) => dueDate.getTime() < Date.now())
  const next = open[0]

  const daysPastDue = overdue[0] ? Math.floor((Date.now() - overdue[0].dueDate.getTime()) / DAY) : 0
  const unpaidPrincipal = sum(open, 'principal')
  const principalOverdue = sum(overdue, 'principal')
  const interestOverdue = sum(overdue, 'interest')
  const interestOnOverduePrincipal = Math.round((principalOverdue * loan.monthlyRate * daysPastDue) / 30)
  const delinquencyBalance = principalOverdue + interestOverdue + interestOnOverduePrincipal
  const currentInstallmentAmount = next ? next.principal + next.interest : 0

  return {
    applicableRate: loan.monthlyRate,
    calculationDate: new Date().toISOString(),
    currentInstallmentAmount,
    daysPastDue,
    delinquencyBalance,
    fullPayment: unpaidPrincipal + interestOverdue + interestOnOverduePrincipal,
    guaranteeOverdue: 0,
    interestOnOverduePrincipal,
    interestOverdue,
    isFullyPaid: !next,
    minPayment: delinquencyBalance || currentInstallmentAmount,
    payDay: next?.dueDate.toISOString() ?? null,
    principalOverdue,
    totalGuaranteePaid: 0,
    totalInterestPaid: sum(paid, 'interest'),
    totalPaymentApplied: sum(paid, 'interest') + sum(paid, 'principal'),
    totalPrincipalPaid: sum(paid, 'principal'),
    unpaidPrincipal,
  }
}

const sum = (instalments: Instalment[], part: 'principal' | 'interest') =>
  instalments.reduce((total, instalment) => total + instalment[part], 0)
