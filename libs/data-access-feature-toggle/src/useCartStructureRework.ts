import { cartStructureReworkConfig } from './DefaultToggleConfigValues'
import { getToggleWithConfig } from './read'
import { SHOP_FEATURE_TOGGLES } from './toggles'

/** Which parts of the reworked cart are shown; none without the rework as a whole. */
export function useCartStructureRework(clientId?: string) {
  const config = getToggleWithConfig(SHOP_FEATURE_TOGGLES.CART_STRUCTURE_REWORK, cartStructureReworkConfig, {
    client_id: clientId || 'unknown',
  })
  const isEnabled = Boolean(config.enabled)
  const has = (part: keyof typeof cartStructureReworkConfig) => isEnabled && Boolean(config[part])
  return {
    isEnabled,
    isNavbarRemovalEnabled: has('navbarRemoval'),
    isCheckboxSelectionEnabled: has('checkboxSelection'),
    isFinancingBottomBarEnabled: has('financingBottomBar'),
    isUnavailableRedesignEnabled: has('unavailableRedesign'),
    isDeleteFlowEnabled: has('deleteFlow'),
    isCrossSellCarouselEnabled: has('crossSellCarousel'),
    isFreeShippingBarEnabled: has('freeShippingBar'),
    isSweetWarningEnabled: has('sweetWarning'),
    isLegalInfoDrawerEnabled: has('legalInfoDrawer'),
    isCtaWordingEnabled: has('ctaWording'),
    isPriceChangeNotificationEnabled: has('priceChangeNotification'),
  }
}
