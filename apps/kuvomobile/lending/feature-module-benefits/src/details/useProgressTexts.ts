/*
 * Makes a translator for the progress of a challenge's first goal, which looks among the words for
 * that type of goal before the general ones.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import type { MappedChallenge } from '../aggregation/items'
import { toKebabCase } from '../texts/toKebabCase'
import { useBenefitTexts } from '../texts/useBenefitTexts'

/** "1 de 2 compras"; a goal of money counts in money. */
export function useProgressTexts({ goalsProgress, allyData }: Pick<MappedChallenge, 'goalsProgress' | 'allyData'>) {
  const [goal] = goalsProgress
  const place = { allyName: allyData?.name, context: allyData && 'ally' }
  const text = useBenefitTexts(`goals.${toKebabCase(goal?.type).toLowerCase()}`, 'goals')
  // A goal of type GMV passes on the two amounts alone, as money. Other goals also hand over the
  // target as `count`, by which i18next picks the plural: "1 de 2 compras" follows the 2.
  return (key: string, values: Record<string, unknown> = {}) =>
    text(key, {
      ...place,
      ...(goal?.type === 'GMV'
        ? { current: formatCurrency(Number(values.current)), target: formatCurrency(Number(values.target)) }
        : { ...values, count: values.target }),
    })
}
