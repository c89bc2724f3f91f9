const home = 'zurezova://screenName=FEATURE_JOURNEY_AUTHENTICATED_HOME&guestScreenName=FEATURE_JOURNEY_GUEST_HOME'

const LEGACY_DEEPLINKS_SCREENS = {
  deals: 'deals/deals',
  home: 'home/home',
  marketplace: 'marketplace/marketplace',
  merchant: 'merchant/merchant',
  nequi_subscription_success: 'payments/nequi_subscription_success/',
  nequi_subscription_error: 'payments/nequi_subscription_error/',
  purchases: 'payments/purchases',
} as const

/** Links of earlier versions, which still stand in messages and on web pages. */
export const LEGACY_DEEPLINKS_MAP = new Map<string, string>([
  [LEGACY_DEEPLINKS_SCREENS.deals, home],
  [LEGACY_DEEPLINKS_SCREENS.home, home],
  [
    LEGACY_DEEPLINKS_SCREENS.marketplace,
    'zurezova://screenName=FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL&guestScreenName=FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL',
  ],
  [
    LEGACY_DEEPLINKS_SCREENS.merchant,
    'zurezova://screenName=FEATURE_MODULE_MERCHANT_PROFILE&guestScreenName=FEATURE_MODULE_MERCHANT_PROFILE',
  ],
  [
    LEGACY_DEEPLINKS_SCREENS.nequi_subscription_success,
    'zurezova://screenName=FEATURE_MODULE_LENDING_NEQUI_SUBSCRIPTION_SUCCESS',
  ],
  [
    LEGACY_DEEPLINKS_SCREENS.nequi_subscription_error,
    'zurezova://screenName=FEATURE_MODULE_LENDING_NEQUI_SUBSCRIPTION_ERROR',
  ],
  [LEGACY_DEEPLINKS_SCREENS.purchases, 'zurezova://screenName=FEATURE_MODULE_PURCHASES'],
])
