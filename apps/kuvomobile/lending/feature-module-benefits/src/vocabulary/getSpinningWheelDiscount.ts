/*
 * Turns a prize's amount into what the wheel's message can show, choosing the format by the
 * prize's type.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { numberToPercentage } from '@kuvo/utils'
import { ChallengeType } from './benefitEnums'

interface Prize {
  type?: string
  /** A fraction: 0.25 is 25 %. */
  percentageDiscount?: number
  fixedDiscount?: number
}

/** Names a discount that was won on the wheel: "25%", "$ 50.000". */
export function getSpinningWheelDiscount({ type, percentageDiscount = 0, fixedDiscount = 0 }: Prize) {
  if (type === ChallengeType.PERCENTAGE_DISCOUNT) return numberToPercentage(percentageDiscount)
  if (type === ChallengeType.FIXED_DISCOUNT) return formatCurrency(fixedDiscount)
  // Any other type gives a bare number, the first amount that isn't 0: `fixedDiscount: 7` gives 7.
  return percentageDiscount || fixedDiscount
}
