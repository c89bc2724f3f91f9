import type { SharedState } from '@kuvo/shared-state'
import { CustomCartBottomTabIcon } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { useSelector } from 'react-redux'

export function CartTabIcon({ focused }: { focused: boolean }) {
  const { itemQuantity, newItemImage, playAnimation } = useSelector(({ marketplace }: SharedState) => marketplace.cart)
  return (
    <CustomCartBottomTabIcon
      focused={focused}
      defaultIcon={IconName.ShoppingCart}
      focusedIcon={IconName.ShoppingCartFilled}
      itemQuantity={itemQuantity}
      newItemImage={newItemImage}
      playAnimation={playAnimation}
    />
  )
}
