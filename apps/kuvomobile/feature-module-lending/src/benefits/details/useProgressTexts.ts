/*
 * Looks up a goal's texts, first under its own type and then under the general goals.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import type { Goal } from '../data/documents'
import { toKebabCase } from '../texts/toKebabCase'
import { useBenefitTexts } from '../texts/useBenefitTexts'

/** "1 de 2 compras"; a goal of money counts in money. */
export function useProgressTexts(goal?: Goal) {
  const text = useBenefitTexts(`goals.${toKebabCase(goal?.type).toLowerCase()}`, 'goals')
  // For GMV only the two formatted amounts are passed on. Otherwise the target is also the count:
  // 1 of 2 takes the plural for 2.
  return (key: string, values: Record<string, unknown> = {}) =>
    text(
      key,
      goal?.type === 'GMV'
        ? { current: formatCurrency(Number(values.current)), target: formatCurrency(Number(values.target)) }
        : { ...values, count: values.target },
    )
}
