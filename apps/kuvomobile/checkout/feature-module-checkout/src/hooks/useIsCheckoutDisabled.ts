import { getToggle, SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'

/** The shop sells nothing at the moment, to nobody. */
export function useIsCheckoutDisabled() {
  // Memoised, the flag would be read once.
  'use no memo'
  return getToggle(SHOP_FEATURE_TOGGLES.DISABLE_CHECKOUT_OPERATIONAL, false)
}
