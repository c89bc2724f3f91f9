/*
 * Shows the count its parent hands in and opens the cart on each press, without asking which
 * screen it stands on as `useCartIconButton` does.
 */
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { badgeLabelOf } from './badgeLabelOf'
import { CartSquare } from './CartSquare'
import { useCartRoute } from './useCartRoute'

export function ShoppingCartButton({ itemQuantity }: { itemQuantity: number }) {
  const navigation = useKuvoNavigation()
  const cart = useCartRoute()
  const openCart = () => navigation.navigate(cart, { ampliParams: { shouldNotFireEvent: true } })
  return <CartSquare badgeLabel={badgeLabelOf(itemQuantity)} overhang={12} onPress={openCart} />
}
