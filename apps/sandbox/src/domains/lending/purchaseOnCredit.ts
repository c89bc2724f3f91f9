import { dateAndTime, daysUntil, dayText } from '../../core/dates.ts'
import type { Context, Person } from '../../core/domain.ts'
import { money } from '../../core/money.ts'
import { shortIdOf } from './ids.ts'
import { instalmentsOf, type Loan, openInstalmentsOf, stateOfLoan, statusOf } from './loan.ts'
import { allyBySlug } from './transactions.ts'

const inPesos = (amount: number) => money(amount).formatted.full
const inPercent = (rate: number) => `${(rate * 100).toFixed(2).replace('.', ',')} %`

/** All that a client can see of one purchase, worked out from its loan. */
export function purchaseOnCredit(id: string, loans: Loan[], context: Context) {
  const loan = loans.find((loan) => loan.id === id)
  if (!loan) return null
  const state = stateOfLoan(loan)
  const status = statusOf(loan)
  const { totalPrincipalPaid, totalInterestPaid, totalGuaranteePaid, unpaidPrincipal } = status
  const [next] = openInstalmentsOf(loan)
  const { date, time } = dateAndTime(loan.originationDate)
  return {
    id: loan.id,
    shortId: shortIdOf(loan.id),
    status: state,
    ally: allyBySlug(loan.store, context),
    // What a cancelled purchase had cost was given back.
    payments: loan.isCancelled
      ? null
      : {
          principal: inPesos(totalPrincipalPaid),
          interest: inPesos(totalInterestPaid),
          guarantee: inPesos(totalGuaranteePaid),
          totalPaid: inPesos(totalPrincipalPaid + totalInterestPaid + totalGuaranteePaid),
        },
    amount: inPesos(loan.amount),
    effectiveAnnualRate: inPercent((1 + loan.monthlyRate) ** 12 - 1),
    effectiveMonthlyRate: inPercent(loan.monthlyRate),
    paymentMethod: loan.evaluationType === 'PAGO' ? 'Cupo Kuvo' : 'Crédito Zuveri',
    unpaidPrincipal: inPesos(unpaidPrincipal),
    progress: Math.round(100 * (1 - unpaidPrincipal / loan.amount)),
    transactionDate: { date, hour: time },
    nextPaymentDate: next && !loan.isCancelled ? dayText(next.dueDate) : null,
    term: loan.term === 1 ? '1 cuota' : `${loan.term} cuotas`,
    guaranteeFeeRate: loan.guaranteeFeeRate ?? 0,
    interestOverdue: inPesos(status.interestOverdue),
    unpaidInterest: inPesos(openInstalmentsOf(loan).reduce((sum, { interest }) => sum + interest, 0)),
    unpaidGuarantee: inPesos(0),
    lateFees: inPesos(status.interestOnOverduePrincipal),
    totalDebtToDate: inPesos(status.fullPayment),
    totalDebtToDateValue: status.fullPayment,
    directedPaymentEligibility: eligibilityOf(loan, loans, context.person),
  }
}

/** Whether this purchase can be paid by itself now: what the whole credit line needs first goes before it. */
export function eligibilityOf(loan: Loan, loans: Loan[], { directedPayment }: Person) {
  if (!['CURRENT', 'OVERDUE'].includes(stateOfLoan(loan))) return 'NOT_ELIGIBLE'
  if (directedPayment) return directedPayment
  if (loans.some((each) => stateOfLoan(each) === 'OVERDUE')) return 'DISABLED_OVERDUE'
  const daysLeft = Math.min(
    ...loans
      .filter((each) => stateOfLoan(each) === 'CURRENT')
      .map((each) => daysUntil(openInstalmentsOf(each)[0]?.dueDate ?? new Date())),
  )
  if (daysLeft === 0) return 'DISABLED_FOCUS_IMMEDIATE'
  if (daysLeft <= 3) return 'DISABLED_DUE_SOON'
  return loan.paidInstalments === instalmentsOf(loan).length - 1 ? 'AVAILABLE_LAST_INSTALLMENT' : 'AVAILABLE'
}
