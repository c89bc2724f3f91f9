/*
 * Turns a tab's focused flag into an icon, outlined at rest and filled when the tab is in front.
 * Home, shop and credits depend on that flag alone, while the cart also follows the shared store.
 */
import type { SharedState } from '@kuvo/shared-state'
import { CustomBottomTabIcon, CustomCartBottomTabIcon } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { useSelector } from 'react-redux'

type Place = { focused: boolean }

export const HomeTabIcon = ({ focused }: Place) => (
  <CustomBottomTabIcon focused={focused} defaultIcon={IconName.Home} focusedIcon={IconName.HomeFilled} />
)

export const MarketplaceTabIcon = ({ focused }: Place) => (
  <CustomBottomTabIcon focused={focused} defaultIcon={IconName.Bag} focusedIcon={IconName.BagFilled} />
)

export const CreditsTabIcon = ({ focused }: Place) => (
  <CustomBottomTabIcon focused={focused} defaultIcon={IconName.Wallet} focusedIcon={IconName.WalletFilled} />
)

/**
 * Reads the quantity, the new item's picture and the animation flag from one cart object, so a
 * change to that object redraws the icon. It only reads the store and dispatches nothing.
 */
export function CartTabIcon({ focused }: Place) {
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
