/*
 * Fixed values for the benefits carousel: two cards that carry nothing but their kind, the names
 * of the tiers, and the carousel's measures.
 */
import { BenefitKind } from './benefitEnums'

export const VIEW_ALL_CARD = { kind: BenefitKind.VIEWALL } as const
export const CUPO_POLICY_CARD = { kind: BenefitKind.CUPO_POLICY } as const

export const BENEFIT_TIERS = { MARKETPLACE: 'MARKETPLACE_INCENTIVES', MASS: 'MASS', PREMIUM: 'PREMIUM' } as const

export const CAROUSEL_CONFIG = {
  /** Cards that are kept drawn. */
  WINDOW_SIZE: 2,
  /** Of the screen. */
  WIDTH_PERCENTAGE: 0.92,
  HEIGHT: 200,
  SCROLL_DURATION: 600,
  AUTO_PLAY_INTERVAL: 5000,
  PAN_GESTURE_OFFSET: [-10, 10],
} as const
