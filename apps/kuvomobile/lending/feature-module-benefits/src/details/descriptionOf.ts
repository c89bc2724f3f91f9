import type { MappedChallenge } from '../aggregation/items'
import { toKebabCase } from '../texts/toKebabCase'
import { ChallengeType } from '../vocabulary/benefitEnums'

/** What the sentences about a challenge go by, in the form of their keys. */
export interface DescriptionInput {
  benefitGrantingStrategyType: string
  type: string
  status: string
  benefitStatus: string
  /** Empty without a goal. */
  goalProgressType: string
  expiresAt?: string | null
  isAllyFundedDiscount?: boolean
  /** The only store where purchases count, and where a discount can be used. */
  allyName?: string
  /** What a discount in per cent is worth at most, in pesos. */
  maxBenefitAmount?: number
}

export const descriptionOf = (challenge: MappedChallenge): DescriptionInput => ({
  benefitGrantingStrategyType: toKebabCase(challenge.benefitGrantingStrategyType).toLowerCase(),
  type: toKebabCase(challenge.type),
  status: toKebabCase(challenge.status),
  benefitStatus: challenge.benefitStatus,
  goalProgressType: toKebabCase(challenge.goalsProgress[0]?.type).toLowerCase(),
  expiresAt: challenge.expiresAt,
  isAllyFundedDiscount: challenge.isAllyFundedDiscount,
  allyName: challenge.allyData?.name,
  maxBenefitAmount: challenge.type === ChallengeType.PERCENTAGE_DISCOUNT ? challenge.maxBenefitAmount : undefined,
})
