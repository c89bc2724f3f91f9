import { FeatureMarketplaceRoutes } from '@kuvo/util-navigation'

const screen = FeatureMarketplaceRoutes.FEATURE_MODULE_MERCHANT_PROFILE

/** A link to a merchant's page. The prefix ends where the pairs begin: "zurezova://", or an address up to its "?". */
export const generateDeepLinking = (merchantSlug: string, prefix: string) =>
  `${prefix}screenName=${screen}&guestScreenName=${screen}&merchantSlug=${merchantSlug}&campaignId=MOBILE_MERCHANT_PROFILE&channel=android`
