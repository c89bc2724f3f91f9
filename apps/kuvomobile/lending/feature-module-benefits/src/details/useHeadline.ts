import { formatCurrency } from '@kuvo/currency-util-format'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { numberToPercentage } from '@kuvo/utils'
import type { MappedChallenge } from '../aggregation/items'
import { chosenEntryOf } from '../aggregation/mapping'
import { phaseOf } from '../aggregation/phaseOf'
import { toKebabCase } from '../texts/toKebabCase'
import { useBenefitTexts } from '../texts/useBenefitTexts'

/** The first words of a challenge's page. `copy` names the kind of prize where the challenge's type doesn't say all. */
export function useHeadline(challenge: MappedChallenge, copy = toKebabCase(challenge.type)) {
  const phase = phaseOf(challenge)
  const strategy = toKebabCase(challenge.benefitGrantingStrategyType).toLowerCase()
  // The type of a challenge for a benefit that was lost once doesn't say which benefit that is.
  const prize = toKebabCase(chosenEntryOf(challenge.benefits)?.benefit.type).toLowerCase()
  const text = useBenefitTexts(
    `headlines.${phase}.${strategy}`,
    `headlines.${phase}.${copy}`,
    `headlines.${phase}.${prize}`,
    `headlines.${phase}`,
  )
  const currentCupo = useAppSelector(({ lending }) => lending.kuvoCupo.totalKuvoCupo)
  const values = {
    currentCupo: formatCurrency(currentCupo ?? 0),
    newCupo: formatCurrency(challenge.creditLineUpgrade ?? 0),
    fixedDiscount: formatCurrency(challenge.fixedDiscount ?? 0),
    percentageDiscount: numberToPercentage(challenge.percentageDiscount ?? 0),
    maxInstallments: challenge.terms.length > 0 ? Math.max(...challenge.terms) : (challenge.maxInstallments ?? 1),
    allyName: challenge.allyData?.name,
    context: challenge.allyData && 'ally',
  }
  return { phase, caption: text('caption', values), title: text('title', values) }
}
