import { SHOP_FEATURE_TOGGLES, useCartStructureRework } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'
import { type MarketplaceState, useAuth } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'
import { cartSelector } from '../state/marketplaceStore'
import { CartIconButton } from './CartIconButton'
import { ShoppingCartButton } from './ShoppingCartButton'

/** The way to the cart, beside the search. `screenName` is the route name of the screen that shows it. */
export function CartSlot({ screenName }: { screenName: string }) {
  const { itemQuantity } = useSelector((state: { marketplace: MarketplaceState }) => cartSelector(state))
  const hasCartIcon = useClientToggle(SHOP_FEATURE_TOGGLES.MARKETPLACE_CART_ICON_RELEASE)
  const { isNavbarRemovalEnabled } = useCartStructureRework(useAuth().id)
  return hasCartIcon || isNavbarRemovalEnabled ? (
    <CartIconButton screenName={screenName} />
  ) : (
    <ShoppingCartButton itemQuantity={itemQuantity} />
  )
}
