import { UserRole } from '@kuvo/shared-state'

export const INCENTIVE_TYPE = {
  CUPO: 'CUPO',
  INTRO: 'INTRO',
  ZUVERI: 'ZUVERI',
  ELEVATE: 'ELEVATE',
  ELEVATE_ZUVERI: 'ELEVATE_ZUVERI',
} as const
export type INCENTIVE_TYPE = keyof typeof INCENTIVE_TYPE

/** Three or six instalments at 0 % interest. */
export const BenefitsBadgeVariant = { '3x0': '3x0', '6x0': '6x0' } as const
export type BenefitsBadgeVariant = keyof typeof BenefitsBadgeVariant

export const PromoType = { ZERO_PERCENT: 'ZERO_PERCENT' } as const

/** Whoever has no incentives of their own yet. */
export const ZERO_PERCENT_ELIGIBLE_USER_TYPES: UserRole[] = [
  UserRole.GUEST_USER,
  UserRole.PREAPPROVED_USER,
  UserRole.LEAD,
]

export const MAX_INSTALLMENT_3X0 = 3

/** A template is worded for one incentive or for several. */
export const ContentByAmountOfIncentives = { SINGLE: 'SINGLE', MULTI: 'MULTI' } as const
export type ContentByAmountOfIncentives = keyof typeof ContentByAmountOfIncentives

export const KUVO_MARKETPLACE_DEFAULT_INSTALLMENTS = 3
/** In pesos. */
export const KUVO_MARKETPLACE_MAX_CUPO_AMOUNT = 600_000
export const INCENTIVES_MAX_INSTALLMENTS_CUPO = { WITH_ZUVERI: 6 } as const
export const NO_INCENTIVES_MAX_INSTALLMENTS_DATA = { WITH_CUPO: 6, WITH_ZUVERI: 24 } as const
