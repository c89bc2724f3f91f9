import type { ComponentType, ReactNode } from 'react'
import type { MappedChallenge } from '../aggregation/items'
import { type Phase, phaseOf } from '../aggregation/phaseOf'
import { BenefitDefinitionType, BenefitGrantingStrategyType, ChallengeStatus } from '../vocabulary/benefitEnums'
import { isAccomplishedChallenge } from '../vocabulary/benefitPredicates'
import { CreditLine } from './CreditLine'
import { DynamicDiscount } from './DynamicDiscount'
import { ChallengeCard } from './frames'
import { type CardVariant, ChallengeVariants, growingFrames, LapsedPrize, UsedPrize } from './variants'

/** Cards that draw themselves whole. */
export const ChallengeVariantsV2 = { DynamicDiscount, CreditLine }

type Card = CardVariant | ComponentType

const { Direct, SpinningWheel, Choice, LuckyTransaction } = BenefitGrantingStrategyType
const { CREDIT_LINE_INCREASE, KEEP_CREDIT_LINE, DYNAMIC_DISCOUNT } = BenefitDefinitionType

const BENEFITS_COMPONENTS_V2: Record<string, Record<string, ComponentType>> = {
  [LuckyTransaction]: { [DYNAMIC_DISCOUNT]: ChallengeVariantsV2.DynamicDiscount },
  [Direct]: {
    [CREDIT_LINE_INCREASE]: ChallengeVariantsV2.CreditLine,
    [KEEP_CREDIT_LINE]: ChallengeVariantsV2.CreditLine,
  },
}

const { Eligible, EligibleSpinningWheel, Accomplished, ...variants } = ChallengeVariants
const { ELIGIBLE, IN_PROGRESS, ACCOMPLISHED, GRANTING_USER_ACTION_REQUIRED } = ChallengeStatus

/** What isn't named is a card that is still to be won. */
const byStatus: Record<string, Record<string, CardVariant>> = {
  [Direct]: { [ACCOMPLISHED]: Accomplished, [GRANTING_USER_ACTION_REQUIRED]: Accomplished },
  [Choice]: { [ACCOMPLISHED]: Accomplished, [GRANTING_USER_ACTION_REQUIRED]: Accomplished },
  [LuckyTransaction]: { [ACCOMPLISHED]: Accomplished, [GRANTING_USER_ACTION_REQUIRED]: Accomplished },
  [SpinningWheel]: {
    [ELIGIBLE]: EligibleSpinningWheel,
    [IN_PROGRESS]: EligibleSpinningWheel,
    [ACCOMPLISHED]: Accomplished,
    [GRANTING_USER_ACTION_REQUIRED]: variants.SpinningWheel,
  },
}

const past: Partial<Record<Phase, CardVariant>> = { lapsed: LapsedPrize, redeemed: UsedPrize }

const isChallengeStatus = (status = '') => Object.values<string>(ChallengeStatus).includes(status)

/** The self-drawn cards promise a benefit or tell of one: for what is over or on its way they have no words. */
export function isBenefitNewModel(challenge: MappedChallenge) {
  const phase = phaseOf(challenge)
  const isLucky = challenge.benefitGrantingStrategyType === LuckyTransaction
  const isDrawing = isLucky && phase === 'lucky'
  // The state of the benefit is that of the discount: more credit beside it stays.
  const hasRaise = isLucky && Boolean(challenge.creditLineUpgrade) && isAccomplishedChallenge(challenge.status)
  const isTold = ['open', 'granted', 'redeemed'].includes(phase)
  return isChallengeStatus(challenge.status) && (isDrawing || hasRaise || isTold)
}

export function getBenefitComponent(challenge: MappedChallenge): Card {
  const { status = '', benefitGrantingStrategyType: strategy = '', type } = challenge
  const whole = isBenefitNewModel(challenge) && BENEFITS_COMPONENTS_V2[strategy]?.[type.toUpperCase()]
  return whole || past[phaseOf(challenge)] || (byStatus[strategy]?.[status] ?? Eligible)
}

/** What a card stands in where it may be as high as it needs. One that draws itself is its own frame. */
export function getBenefitContainer(challenge: MappedChallenge): ComponentType<{ children?: ReactNode }> {
  const card = getBenefitComponent(challenge)
  return isVariantComponents(card) ? (growingFrames.get(card) ?? ChallengeCard) : card
}

export const isVariantComponents = (card: Card): card is CardVariant => 'Carousel' in card

/** A larger or kept credit line that also gives more instalments. */
export const isExtendedTerms = (challenge: MappedChallenge) =>
  challenge.terms.length > 0 && getBenefitComponent(challenge) === ChallengeVariantsV2.CreditLine
