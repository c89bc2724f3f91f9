import { FeatureJourneyGuestRoutes, FeatureMarketplaceRoutes, FeatureProfileRoutes } from '@kuvo/util-navigation'
import type { BannerState } from './CollapsibleBannerContext'

/** Where the way to an account floats over the page, by tab and screen. "default" counts until a tab has screens. */
export const GET_START_BANNER_SCREENS: Record<string, Record<string, BannerState>> = {
  [FeatureJourneyGuestRoutes.HOME]: {
    [FeatureJourneyGuestRoutes.HOME]: 'un-collapsed',
    [FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_PRODUCTS]: 'collapsed',
    default: 'un-collapsed',
  },
  [FeatureJourneyGuestRoutes.CREDITS]: { default: 'un-collapsed' },
  [FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN]: {
    [FeatureProfileRoutes.FEATURE_MODULE_PURCHASES]: 'un-collapsed',
  },
  [FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS]: {},
  [FeatureMarketplaceRoutes.FEATURE_JOURNEY_GUEST_CART]: {},
}
