/*
 * Type guards and yes-or-no checks over carousel items and status strings. The guards narrow an
 * item by its `kind`, so that callers may read that kind's fields; a null or undefined item or
 * status gives false.
 */
import type { BenefitCarouselItem, MappedChallenge, StandaloneBenefit, ZelvoItem } from '../aggregation/items'
import { BenefitDefinitionType, BenefitKind, BenefitStatus, ChallengeStatus } from './benefitEnums'
import { BenefitsIncludedType } from './benefitsIncludedConstants'

type Item = Partial<BenefitCarouselItem> | null | undefined
type Status = string | null | undefined

/**
 * The kind alone isn't enough, since `Item` is partial: without `benefit`,
 * `isMarketplaceIncentive` would throw on reading `initiative`.
 */
export const isStandaloneBenefit = (item: Item): item is StandaloneBenefit =>
  item?.kind === BenefitKind.STANDALONE && Boolean(item.benefit)

/** An offer of the shop; any other benefit without a challenge is part of the credit line. */
export const isMarketplaceIncentive = ({ benefit }: StandaloneBenefit) =>
  benefit.initiative === BenefitsIncludedType.MARKETPLACE

export const isMappedChallenge = (item: Item): item is MappedChallenge => item?.kind === BenefitKind.CHALLENGE

export const isZelvoCarouselItem = (item: Item): item is ZelvoItem => item?.kind === BenefitKind.ZELVO

// These take a status of either letter case.
export const isAccomplishedChallenge = (status: Status) => status?.toLowerCase() === ChallengeStatus.ACCOMPLISHED

export const isRedeemedBenefit = (status: Status) => status?.toLowerCase() === BenefitStatus.REDEEMED

export const isGrantingUserActionRequired = (status: Status) =>
  status?.toLowerCase() === ChallengeStatus.GRANTING_USER_ACTION_REQUIRED

/**
 * A dynamic discount that moves the credit line neither up nor down; an amount of 0 counts as no
 * move.
 */
export const isRedeemedDynamicDiscountBonus = (item: Item) =>
  isMappedChallenge(item) &&
  item.type.toUpperCase() === BenefitDefinitionType.DYNAMIC_DISCOUNT &&
  !item.creditLineUpgrade &&
  !item.creditLineDowngrade
