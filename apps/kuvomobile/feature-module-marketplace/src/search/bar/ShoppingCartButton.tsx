/*
 * Shows the cart's item count as a badge and opens the cart on a press.
 */
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { badgeLabelOf } from '../../components/cart/badgeLabelOf'
import { CartSquare } from '../../components/cart/CartSquare'
import { useCartRoute } from '../../hooks/cart/useCartRoute'

export function ShoppingCartButton({ itemQuantity }: { itemQuantity: number }) {
  const navigation = useKuvoNavigation()
  const cart = useCartRoute()
  // The target comes from useCartRoute, so this button follows whichever cart route that hook
  // gives.
  const openCart = () => navigation.navigate(cart, { ampliParams: { shouldNotFireEvent: true } })
  return <CartSquare badgeLabel={badgeLabelOf(itemQuantity)} overhang={12} onPress={openCart} />
}
