import type { FinancialStatus } from '@kuvo/shared-state'
import { MINIMUM_AMOUNT_COP, PaymentType } from '../constants'

/** What each offered amount comes to today; nothing for the one that the person types. */
export const amountOf = (type: PaymentType, { minPayment, delinquencyBalance, fullPayment }: FinancialStatus) =>
  ({
    [PaymentType.MINIMUM]: minPayment,
    [PaymentType.OVERDUE]: delinquencyBalance,
    [PaymentType.TOTAL]: fullPayment,
    [PaymentType.OTHER]: undefined,
  })[type]

export type AmountCheck = 'less-than-minimum' | 'more-than-maximum' | 'less-than-instalment' | 'fine'

/** Of a typed amount. Paying less than what is due is allowed: the person only has to know what stays open. */
export function checkAmount(amount: number, financialStatus: FinancialStatus): AmountCheck {
  if (amount < MINIMUM_AMOUNT_COP) return 'less-than-minimum'
  if (amount > financialStatus.fullPayment) return 'more-than-maximum'
  return amount < dueOf(financialStatus) ? 'less-than-instalment' : 'fine'
}

/** The instalment; for whoever is late, what they need to be up to date. The next instalment has its own date. */
export const dueOf = ({ delinquencyBalance, minPayment }: FinancialStatus) => delinquencyBalance || minPayment

/** Debts are shown without their cents: who types what they see means all of it. */
export const meantBy = (typed: number, { delinquencyBalance, minPayment, fullPayment }: FinancialStatus) =>
  [delinquencyBalance, minPayment, fullPayment].find((owed) => Math.round(owed) === typed) ?? typed
