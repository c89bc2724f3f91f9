/*
 * Joins the plain cart square to the hook that gives it its badge and its press; `screenName` is
 * passed on so that the hook can recognise the cart's own screen.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { CartSquare } from './CartSquare'
import { useCartIconButton } from './useCartIconButton'

interface CartIconButtonProps {
  /** The route name of the screen that shows it. */
  screenName: string
  containerStyle?: StyleProp<ViewStyle>
}

export function CartIconButton({ screenName, containerStyle }: CartIconButtonProps) {
  const { badgeLabel, handlePress } = useCartIconButton(screenName)
  return <CartSquare badgeLabel={badgeLabel} overhang={8} onPress={handlePress} containerStyle={containerStyle} />
}
