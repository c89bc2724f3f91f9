/*
 * Turns the count in the store into a badge label, and the kind of person into the route that a
 * press opens.
 */
import type { MarketplaceState } from '@kuvo/shared-state'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useSelector } from 'react-redux'
import { cartSelector } from '../state/marketplaceStore'
import { badgeLabelOf } from './badgeLabelOf'
import { useCartRoute } from './useCartRoute'

/** `screenName` is where the button stands: on the cart itself it leads nowhere. */
export function useCartIconButton(screenName: string) {
  const navigation = useKuvoNavigation()
  const { itemQuantity } = useSelector((state: { marketplace: MarketplaceState }) => cartSelector(state))
  const cart = useCartRoute()
  return {
    badgeLabel: badgeLabelOf(itemQuantity),
    handlePress: () => {
      // Compared with the route for this person, since guests and clients have different ones: a
      // guest is held back only on the guest cart.
      if (screenName !== cart) navigation.navigate(cart, { ampliParams: { shouldNotFireEvent: true } })
    },
  }
}
