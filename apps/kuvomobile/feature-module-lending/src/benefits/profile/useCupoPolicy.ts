import { getToggle, LENDING_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { usePromoEligibility } from '@kuvo/shared-feature-benefits'
import { PRICING_SEGMENT } from '@kuvo/shared-state'
import { useAppSelector } from '../../state/store'

/** Whether somebody buys in instalments without interest, as part of their credit line or by the shop's promotion. */
export function useCupoPolicy() {
  // Memoised, the flag would be read once.
  'use no memo'
  const { isZeroPercentEligible } = usePromoEligibility()
  const pricingSegment = useAppSelector(({ lending }) => lending.pricingSegment)
  const isCupoPolicyCardEnabled = getToggle(LENDING_FEATURE_TOGGLES.ENABLE_CUPO_POLICY_CARD_RELEASE)
  const isShown = (pricingSegment === PRICING_SEGMENT.CUPO && isCupoPolicyCardEnabled) || isZeroPercentEligible
  return { isShown, pricingSegment, isCupoPolicyCardEnabled, isZeroPercentEligible }
}
