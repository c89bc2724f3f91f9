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

/** Of a typed amount. Paying less than the instalment is allowed: the person only has to know what stays open. */
export function checkAmount(amount: number, { minPayment, fullPayment }: FinancialStatus): AmountCheck {
  if (amount < MINIMUM_AMOUNT_COP) return 'less-than-minimum'
  if (amount > fullPayment) return 'more-than-maximum'
  return amount < Math.floor(minPayment) ? 'less-than-instalment' : 'fine'
}

/** A pasted amount may have cents, "$ 50.000,00" or "50,000.00": taken for digits they would make it a hundredfold. */
export const withoutCents = (text: string) => text.replace(/(?<=,.*)\.\d{1,2}\s*$/, '').replace(/,\d{1,2}\s*$/, '')
