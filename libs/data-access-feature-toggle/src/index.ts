export { AppSources, overrideToggle, ToggleTypes, toggleOverrides } from '@kuvo/data-access-toggles'
export {
  cartStructureReworkConfig,
  DefaultToggleConfigValues,
  displayAuthFailureMessage,
  ENABLE_CASH_IN_FEATURE_OPERATION,
  ENABLE_CASH_OUT_FEATURE_OPERATION,
  HAS_OPERATIONAL_BANNER_CONTENT_CARDS,
  homeCarouselCategories,
  inAppBrowserAllowedHostsConfig,
  isAppOutageBanner,
  isOnMaintenanceREVAMP,
} from './DefaultToggleConfigValues'
export { getAllToggles, getToggle, getToggleValue, getToggleWithConfig } from './read'
export {
  CONSUMER_PLATFORM_FEATURE_TOGGLES,
  DEPOSITS_FEATURE_TOGGLES,
  IDENTITY_FEATURE_TOGGLES,
  LENDING_FEATURE_TOGGLES,
  QUICK_PAY_FEATURE_TOGGLES,
  SERVICING_FEATURE_TOGGLES,
  SHOP_FEATURE_TOGGLES,
} from './toggles'
export { useCartStructureRework } from './useCartStructureRework'
export { useDynamicToggle, useDynamicToggleWithConfig } from './useDynamicToggle'
export { useToggleInstance } from './useToggleInstance'
