import { PRICING_SEGMENT } from '@kuvo/shared-state'
import { CUPO_POLICY_CARD, VIEW_ALL_CARD } from '../vocabulary/benefitCarouselConstants'
import { BenefitKind } from '../vocabulary/benefitEnums'
import { isRedeemedDynamicDiscountBonus } from '../vocabulary/benefitPredicates'
import type { BenefitCarouselItem } from './items'
import type { Benefits } from './useBenefitsV2'

interface Input extends Pick<Benefits, 'zelvo' | 'challenges' | 'benefits' | 'redeemedItems'> {
  pricingSegment?: string | null
  isCupoPolicyCardEnabled?: boolean
  isZeroPercentEligible?: boolean
}

/** The home's benefits in their order: what can still be won, what one has, what was used, and the way to all. */
export function useBenefitsCarouselData({ zelvo, challenges, benefits, redeemedItems, ...policy }: Input) {
  const hasPolicyCard =
    (policy.pricingSegment === PRICING_SEGMENT.CUPO && policy.isCupoPolicyCardEnabled) || policy.isZeroPercentEligible
  const items: BenefitCarouselItem[] = [
    ...(zelvo ? [{ kind: BenefitKind.ZELVO, zelvo }] : []),
    ...challenges,
    ...benefits,
    ...redeemedItems.filter((item) => !isRedeemedDynamicDiscountBonus(item)),
    ...(hasPolicyCard ? [CUPO_POLICY_CARD] : []),
    ...redeemedItems.filter(isRedeemedDynamicDiscountBonus),
    VIEW_ALL_CARD,
  ]
  return items
}
