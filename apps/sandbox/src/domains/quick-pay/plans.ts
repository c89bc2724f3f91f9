/*
 * Works out the instalment plans for a person, a credit method and an amount, and the label that
 * promises them without interest. Both rest on freeTermsFor, the longest term that costs nothing,
 * so label and plans agree as long as they are asked with the same values.
 */
import { inMonths } from '../../core/dates.ts'
import type { Person } from '../../core/domain.ts'
import { incentivesFor } from '../benefits/incentives.ts'
import { USUAL_RATE } from '../lending/buyOnCredit.ts'
import { instalmentsOf } from '../lending/loan.ts'
import { zeroPercentFor } from '../marketplace/offer.ts'

const terms = { BNPL_CUPO: [1, 3, 6, 12], BNPL_ZUVERI: [6, 12, 18, 24] }
export type CreditMethod = keyof typeof terms

/** Up to so many instalments cost nothing: exactly those that the shop has promised. */
function freeTermsFor(person: Person, method: CreditMethod, amount: number) {
  if (person.role !== 'CLIENT_USER') {
    const { isEligible, minEligibleAmount, maxEligibleAmount, installments } = zeroPercentFor(person)
    const isPromised = isEligible && amount >= minEligibleAmount && amount <= maxEligibleAmount
    return isPromised && method === 'BNPL_CUPO' ? installments : 0
  }
  // Keeps the incentives of the chosen method's kind: those whose type ends in ZUVERI for
  // BNPL_ZUVERI, the others for BNPL_CUPO. The 0 below is for somebody who has none, as the
  // maximum of nothing would be -Infinity.
  const own = incentivesFor(person, amount).filter(({ type }) => type.endsWith('ZUVERI') === (method === 'BNPL_ZUVERI'))
  return Math.max(0, ...own.map(({ maxInstallment }) => maxInstallment))
}

/** The instalments among which somebody chooses. */
export function plansFor(person: Person, method: CreditMethod, amount: number, applicationId: string) {
  const freeTerms = freeTermsFor(person, method, amount)
  return terms[method].map((term) => {
    // With 6 free terms, the plans of 1, 3 and 6 cost nothing and the one of 12 has the usual rate
    // for its whole length.
    const monthlyRate = term <= freeTerms ? 0 : USUAL_RATE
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
    // The yearly rate is compounded: 0.02 a month would give 1.02 ** 12 - 1 = 0.2682.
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

export function benefitOf(person: Person, method: CreditMethod, amount: number) {
  const terms = freeTermsFor(person, method, amount)
  return terms ? { key: 'zero-interest', templateValues: { terms: { type: 'text', value: terms } } } : undefined
}
