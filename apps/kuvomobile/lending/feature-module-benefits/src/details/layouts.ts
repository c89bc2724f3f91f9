import type { MappedChallenge } from '../aggregation/items'

interface DetailLayout {
  showNavBar: boolean
  /** The benefits to choose from. */
  multiBenefitSelection: boolean
  /** Where the ways to the shop stand, if anywhere. */
  redirectionPosition?: 'top' | 'bottom'
  showOnlyMarketplaceAndSearch?: boolean
}

export const ELIGIBLE_DEFAULT_LAYOUT_CONFIG: DetailLayout = {
  showNavBar: true,
  multiBenefitSelection: false,
  redirectionPosition: 'bottom',
}

/** Whoever waits for a choice has nothing to look for in the shop yet. */
export const CHOICE_LAYOUT_CONFIG: DetailLayout = { showNavBar: true, multiBenefitSelection: true }

const withoutShop: DetailLayout = { showNavBar: true, multiBenefitSelection: false }
const withPrize: DetailLayout = {
  showNavBar: true,
  multiBenefitSelection: false,
  redirectionPosition: 'top',
  showOnlyMarketplaceAndSearch: true,
}

/** By strategy, status, benefit status and first goal, each as a mapped challenge holds it. */
export const BENEFIT_LAYOUT_CONFIG: Record<string, DetailLayout> = {
  // These are reached by paying, not by buying.
  DIRECT_eligible_blocked_PAY_IN_APP: withoutShop,
  DIRECT_in_progress_blocked_PAY_IN_APP: withoutShop,
  SPINNING_WHEEL_eligible_blocked_PAY_IN_APP: withoutShop,
  SPINNING_WHEEL_in_progress_blocked_PAY_IN_APP: withoutShop,
  // A discount wants to be used.
  DIRECT_accomplished_granted_TRANSACTIONS: withPrize,
  SPINNING_WHEEL_accomplished_granted_TRANSACTIONS: withPrize,
  CHOICE_accomplished_granted_TRANSACTIONS: withPrize,
}

export function layoutOf(
  { benefitGrantingStrategyType, status, benefitStatus, goalsProgress }: MappedChallenge,
  fallback = ELIGIBLE_DEFAULT_LAYOUT_CONFIG,
) {
  const key = [benefitGrantingStrategyType, status, benefitStatus, goalsProgress[0]?.type].join('_')
  return BENEFIT_LAYOUT_CONFIG[key] ?? fallback
}
