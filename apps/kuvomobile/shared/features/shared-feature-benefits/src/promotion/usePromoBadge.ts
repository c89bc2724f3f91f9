import { type LendingIncentive, UserRole } from '@kuvo/shared-state'
import { BenefitsBadgeVariant, INCENTIVE_TYPE, MAX_INSTALLMENT_3X0 } from '../vocabulary'
import { useIncentivesTypeBenefits } from './useIncentivesTypeBenefits'
import { usePromoEligibility } from './usePromoEligibility'

interface Purchase {
  incentives: LendingIncentive[]
  skuAmount?: number | null
  /** What is left of the credit line, in pesos. */
  remainingBalance?: number | null
}

/** Whether a product carries the badge "3x0" or "6x0". */
export function usePromoBadge({ incentives, skuAmount, remainingBalance }: Purchase) {
  const { isZeroPercentEligible, isZeroPercentPromoActive, zeroPercentDetails, userType } = usePromoEligibility({
    skuAmount,
  })
  const { hasBenefits, isBenefits3x0 } = useIncentivesTypeBenefits({ incentives })
  const hasKnownIncentive = incentives.some(({ type }) => Object.hasOwn(INCENTIVE_TYPE, type))

  const isBlocked =
    !isZeroPercentEligible &&
    (userType === UserRole.GUEST_USER ||
      (userType === UserRole.CLIENT_USER && !hasKnownIncentive) ||
      (userType === UserRole.PREAPPROVED_USER && !isZeroPercentPromoActive))
  if (isBlocked) return { shouldShowBadge: false, badgeVariant: BenefitsBadgeVariant['3x0'], isZeroPercentEligible }

  const isEntitled = hasBenefits || (isZeroPercentPromoActive && isZeroPercentEligible)
  const isPromoted = isZeroPercentEligible && (isZeroPercentPromoActive || hasKnownIncentive)
  const isPromotion3x0 = (zeroPercentDetails?.installments ?? MAX_INSTALLMENT_3X0) === MAX_INSTALLMENT_3X0
  const is3x0 = isBenefits3x0 || (isPromoted && isPromotion3x0)
  return {
    shouldShowBadge: isEntitled && hasSufficientBalance(skuAmount, remainingBalance),
    badgeVariant: BenefitsBadgeVariant[is3x0 ? '3x0' : '6x0'],
    isZeroPercentEligible,
  }
}

const hasSufficientBalance = (price?: number | null, balance?: number | null) =>
  typeof price !== 'number' || typeof balance !== 'number' || balance >= price
