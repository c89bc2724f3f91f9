import { useAuth } from '@kuvo/shared-state'
import { MarketplaceRoutes } from '../routes'

/** Guests have a cart of their own, in a journey of their own. */
export function useCartRoute() {
  const { isGuest } = useAuth()
  return isGuest ? MarketplaceRoutes.FEATURE_JOURNEY_GUEST_CART : MarketplaceRoutes.FEATURE_MODULE_CHECKOUT_CART_SUMMARY
}
