import { MARKETPLACE_ACTIONS, type SharedState } from '@kuvo/shared-state'
import { CustomCartBottomTabIcon } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { useDispatch, useSelector } from 'react-redux'

/** By then the new item's picture lies in the cart. */
const LANDED_MS = 1500

export function CartTabIcon({ focused }: { focused: boolean }) {
  const { itemQuantity, newItemImage, playAnimation } = useSelector(({ marketplace }: SharedState) => marketplace.cart)
  const dispatch = useDispatch()
  // One item falls into the cart once, also when the tabs are drawn anew.
  const onStartCartAnimation = () =>
    void setTimeout(() => dispatch(MARKETPLACE_ACTIONS.setCartAnimationEnabled(false)), LANDED_MS)
  return (
    <CustomCartBottomTabIcon
      focused={focused}
      defaultIcon={IconName.ShoppingCart}
      focusedIcon={IconName.ShoppingCartFilled}
      itemQuantity={itemQuantity}
      newItemImage={newItemImage}
      playAnimation={playAnimation}
      onStartAnimation={onStartCartAnimation}
    />
  )
}
