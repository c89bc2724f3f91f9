import { formatCurrency } from '@kuvo/currency-util-format'
import { numberToPercentage } from '@kuvo/utils'
import { useAppSelector } from '../../state/store'
import type { MappedChallenge } from '../aggregation/items'
import { chosenEntryOf } from '../aggregation/mapping'
import { toKebabCase } from '../texts/toKebabCase'
import { useBenefitTexts } from '../texts/useBenefitTexts'
import { BenefitStatus, ChallengeStatus } from '../vocabulary/benefitEnums'

/** Where a challenge stands, as its owner sees it: it waits for them to spin or choose, or its prize is pending. */
export type Phase = 'open' | 'lucky' | 'waiting' | 'pending' | 'granted' | 'redeemed' | 'lapsed' | 'ended' | 'paused'

const won: Record<string, Phase> = {
  [BenefitStatus.REDEEMED]: 'redeemed',
  [BenefitStatus.EXPIRED]: 'lapsed',
  [BenefitStatus.BLOCKED]: 'pending',
}

export function phaseOf({ status, benefitStatus }: Pick<MappedChallenge, 'status' | 'benefitStatus'>): Phase {
  if (status === ChallengeStatus.ACCOMPLISHED) return won[benefitStatus] ?? 'granted'
  if (status === ChallengeStatus.EXPIRED) return 'ended'
  if (status === ChallengeStatus.BLOCKED) return 'paused'
  if (status === ChallengeStatus.GRANTING_USER_ACTION_REQUIRED) return 'waiting'
  return status === ChallengeStatus.GRANTING_USER_LUCK_REQUIRED ? 'lucky' : 'open'
}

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
