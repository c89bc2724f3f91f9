import { inMonths } from '../../core/dates.ts'
import type { Person } from '../../core/domain.ts'
import { USUAL_RATE } from '../lending/buyOnCredit.ts'
import { instalmentsOf } from '../lending/loan.ts'

const terms = { BNPL_CUPO: [1, 3, 6, 12], BNPL_ZUVERI: [6, 12, 18, 24] }
export type CreditMethod = keyof typeof terms

/** Up to so many instalments cost nothing, for whoever buys at 0 %. */
const FREE_TERMS = 3

/** The instalments among which somebody chooses. */
export function plansFor({ incentives }: Person, method: CreditMethod, amount: number, applicationId: string) {
  const isFree = incentives.length > 0 && method === 'BNPL_CUPO'
  return terms[method].map((term) => {
    const monthlyRate = isFree && term <= FREE_TERMS ? 0 : USUAL_RATE
    const instalments = instalmentsOf({
      id: '',
      store: '',
      evaluationType: 'PAGO',
      paidInstalments: 0,
      originationDate: new Date(),
      amount,
      term,
      monthlyRate,
    })
    const interest = instalments.reduce((sum, instalment) => sum + instalment.interest, 0)
    const [first] = instalments
    return {
      id: `${applicationId}-${term}`,
      term,
      installmentAmount: first ? first.principal + first.interest : amount,
      installmentInterest: Math.round(interest / term),
      annualEffectiveRate: Number(((1 + monthlyRate) ** 12 - 1).toFixed(4)),
      firstInstallmentDate: inMonths(1).toISOString(),
      lastInstallmentDate: inMonths(term).toISOString(),
      monthlyRate,
    }
  })
}

export const benefitOf = ({ incentives }: Person, method: CreditMethod) =>
  incentives.length > 0 && method === 'BNPL_CUPO'
    ? { key: 'zero-interest', templateValues: { terms: { type: 'text', value: FREE_TERMS } } }
    : undefined
