import { formatCurrency } from '@kuvo/currency-util-format'
import { type BenefitTagName, extractBenefitTag, getBenefitsTagsFromToggle } from './benefitTags'

const percentages = ['PERCENTAGE_DISCOUNT', 'CREDIT_POLICY']

interface Affixes {
  percentagePrefix?: string
  percentageSuffix?: string
  fixedPrefix?: string
  fixedSuffix?: string
}

export interface Discount {
  type: string
  /** A percentage or pesos, depending on the type. */
  discountAmount: number
  requestedAmountWithoutDiscount?: number | null
  tag?: BenefitTagName | null
}

export function formatDiscount(
  type: string | null | undefined,
  amount: number | null | undefined,
  { percentagePrefix = '', percentageSuffix = '%', fixedPrefix = '-', fixedSuffix = '' }: Affixes = {},
) {
  if (!type || amount === undefined || amount === null) return ''
  return percentages.includes(type)
    ? `${percentagePrefix}${amount}${percentageSuffix}`
    : `${fixedPrefix}${formatCurrency(amount)}${fixedSuffix}`
}

/** What a purchase costs, and what it would cost without its discount. */
export function getPurchaseCardValues(discount: Discount | null | undefined, amount: number) {
  const price = formatCurrency(amount)
  if (!discount) return { label: null, icon: null, discountLabel: '', priceWithoutDiscount: price, price }
  return {
    ...extractBenefitTag(getBenefitsTagsFromToggle(), discount.tag),
    discountLabel: formatDiscount(discount.type, discount.discountAmount, { percentageSuffix: '% off' }),
    priceWithoutDiscount: formatCurrency(discount.requestedAmountWithoutDiscount ?? amount),
    price,
  }
}
