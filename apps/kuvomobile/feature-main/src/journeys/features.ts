import {
  DocumentsRoutesNavigator,
  FeatureIdentityVerificationRoutes,
  FeatureMarketplaceRoutes,
  FeatureModuleEmailVerificationRoutes,
  FeatureModuleSecureDeviceRoutes,
  lazyScreen,
  OriginationsRoutes,
} from '@kuvo/util-navigation'

/** What people who are logged in open by its route, from anywhere or by a link. Each is read at its first visit. */
export const features = {
  [FeatureModuleSecureDeviceRoutes.FEATURE_MODULE_SECURE_DEVICE]: lazyScreen(
    () => import('@kuvo/feature-journey-identity'),
    'SecureDeviceStackNavigator',
  ),
  [FeatureModuleEmailVerificationRoutes.EMAIL_VERIFICATION]: lazyScreen(
    () => import('@kuvo/feature-journey-identity'),
    'EmailVerificationNavigation',
  ),
  [FeatureIdentityVerificationRoutes.FEATURE_MODULE_IDENTITY_VERIFICATION]: lazyScreen(
    () => import('@kuvo/feature-journey-identity'),
    'IdentityVerificationStackNavigator',
  ),
  [DocumentsRoutesNavigator.FEATURE_MODULE_DOCUMENTS]: lazyScreen(
    () => import('@kuvo/feature-module-lending'),
    'DocumentsModuleStackNavigator',
  ),
  [FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_CART]: lazyScreen(
    async () => (await import('@kuvo/feature-module-marketplace')).MarketplaceScreens,
    'Cart',
  ),
  [FeatureMarketplaceRoutes.FEATURE_MODULE_IN_APP_BROWSER]: lazyScreen(
    async () => (await import('@kuvo/feature-module-in-app-browser')).InAppBrowserScreens,
    'InAppBrowser',
  ),
  [OriginationsRoutes.FEATURE_JOURNEY_ORIGINATIONS]: lazyScreen(
    () => import('@kuvo/feature-journey-originations'),
    'OriginationsStackNavigator',
  ),
}
