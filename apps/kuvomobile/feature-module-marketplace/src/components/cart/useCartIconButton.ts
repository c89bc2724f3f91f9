/*
 * Reads the cart's count from the store and turns it into a badge text, and picks the cart route
 * that fits a guest or a signed-in user.
 */
import { type MarketplaceState, useAuth } from '@kuvo/shared-state'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useSelector } from 'react-redux'
import { cartSelector } from '../../state/marketplaceStore'
import { MarketplaceRoutes } from '../../vocabulary/routes'

/** `screenName` is where the button stands: on the cart itself it leads nowhere. */
export function useCartIconButton(screenName: string) {
  const navigation = useKuvoNavigation()
  const { isGuest } = useAuth()
  const { itemQuantity } = useSelector((state: { marketplace: MarketplaceState }) => cartSelector(state))
  // The same route serves for the comparison in `handlePress`, so a guest's button is idle on the
  // guest cart and not on the other one.
  const cart = isGuest
    ? MarketplaceRoutes.FEATURE_JOURNEY_GUEST_CART
    : MarketplaceRoutes.FEATURE_MODULE_CHECKOUT_CART_SUMMARY
  return {
    badgeLabel: itemQuantity > 0 ? (itemQuantity > 9 ? '9+' : String(itemQuantity)) : null,
    handlePress: () => {
      if (screenName !== cart) navigation.navigate(cart, { ampliParams: { shouldNotFireEvent: true } })
    },
  }
}
