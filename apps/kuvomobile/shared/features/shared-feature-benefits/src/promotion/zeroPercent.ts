import { type LendingIncentive, type MarketplaceOffer, UserRole } from '@kuvo/shared-state'
import { INCENTIVE_TYPE, PromoType, ZERO_PERCENT_ELIGIBLE_USER_TYPES } from '../vocabulary'

type ZeroPercentOffer = MarketplaceOffer['zeroPercentOffer']
export type ZeroPercentDetails = NonNullable<ReturnType<typeof buildZeroPercentDetails>>

const ownTypes: string[] = [
  INCENTIVE_TYPE.CUPO,
  INCENTIVE_TYPE.ZUVERI,
  INCENTIVE_TYPE.ELEVATE,
  INCENTIVE_TYPE.ELEVATE_ZUVERI,
]

/** The introductory incentive is everybody's, and so nobody's own. */
export const hasOwnClientIncentives = (incentives: LendingIncentive[]) =>
  incentives.some(({ type }) => ownTypes.includes(type))

export const hasClientZeroPercentIncentives = (incentives: LendingIncentive[]) =>
  incentives.some(({ interestRate, maxInstallment }) => interestRate === 0 && [3, 6].includes(maxInstallment))

/** Only an offer that the person may take has details. */
export function buildZeroPercentDetails(offer: ZeroPercentOffer | undefined) {
  if (!offer?.isEligible) return null
  const { isEligible, installments, maxEligibleAmount, minEligibleAmount } = offer
  return { isEligible, installments, maxEligibleAmount, minEligibleAmount, type: PromoType.ZERO_PERCENT }
}

type Limits = Pick<ZeroPercentDetails, 'maxEligibleAmount' | 'minEligibleAmount'>

/** Both limits are still inside; one that isn't set limits nothing. */
export const isAmountOutOfRange = (amount: number, { maxEligibleAmount: max, minEligibleAmount: min }: Limits) =>
  (typeof max === 'number' && amount > max) || (typeof min === 'number' && amount < min)

interface PromoState {
  userType: UserRole
  isZeroPercentProspectsEnabled: boolean
  isZeroPercentClientsEnabled: boolean
  zeroPercentDetails: ZeroPercentDetails | null
  incentives: LendingIncentive[]
}

export function resolvePromoActive(state: PromoState) {
  if (!state.isZeroPercentProspectsEnabled) return false
  if (state.userType !== UserRole.CLIENT_USER) return true
  if (hasOwnClientIncentives(state.incentives)) return false
  return !state.isZeroPercentClientsEnabled || state.zeroPercentDetails !== null
}

interface Eligibility {
  userType: UserRole
  isZeroPercentPromoActive: boolean
  zeroPercentDetails: ZeroPercentDetails | null
  hasClientZeroPercentIncentives: boolean
  /** In pesos; without it any amount will do. */
  skuAmount?: number | null
}

export function resolveEligibility({ userType, zeroPercentDetails: details, skuAmount, ...state }: Eligibility) {
  if (!state.isZeroPercentPromoActive) return false
  if (userType === UserRole.CLIENT_USER && details && !state.hasClientZeroPercentIncentives) return false
  if (userType === UserRole.PREAPPROVED_USER && !details?.isEligible) return false
  if (typeof skuAmount !== 'number' || !details) return true
  return !isAmountOutOfRange(skuAmount, details)
}

/** The promotion as an incentive, so that whatever shows incentives shows it too. */
export const buildZeroPercentBenefit = (details: ZeroPercentDetails): LendingIncentive => ({
  type: INCENTIVE_TYPE.INTRO,
  channels: ['MARKETPLACE'],
  interestRate: 0,
  minInstallment: 1,
  maxInstallment: details.installments,
  minAmount: details.minEligibleAmount,
  maxAmount: details.maxEligibleAmount,
  expiresAt: null,
  termsAndConditionsUrl: null,
  xSellAmount: null,
  isElevate: false,
})

interface BenefitState {
  isZeroPercentPromoActive: boolean
  zeroPercentDetails: ZeroPercentDetails | null
}

export const resolveZeroPercentBenefit = ({ isZeroPercentPromoActive, zeroPercentDetails }: BenefitState) =>
  isZeroPercentPromoActive && zeroPercentDetails ? buildZeroPercentBenefit(zeroPercentDetails) : null

interface Choice {
  userType: UserRole
  incentives: LendingIncentive[]
  zeroPercentBenefit: LendingIncentive | null
  isZeroPercentEligible: boolean
}

/** A client's own list is never replaced. */
export function resolveIncentivesToSet({ userType, incentives, ...promotion }: Choice) {
  const getsPromotion = promotion.isZeroPercentEligible && ZERO_PERCENT_ELIGIBLE_USER_TYPES.includes(userType)
  if (!getsPromotion) return incentives
  return promotion.zeroPercentBenefit ? [promotion.zeroPercentBenefit] : []
}
