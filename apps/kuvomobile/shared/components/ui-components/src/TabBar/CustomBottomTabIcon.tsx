/*
 * Picks a tab icon's drawing and colour by whether the tab is focused; the cart's icon wraps it.
 */
import { Icon } from '@kuvo/ui-components-mobile-legacy'

interface CustomBottomTabIconProps {
  focused: boolean
  focusedIcon: string
  defaultIcon: string
}

export const CustomBottomTabIcon = ({ focused, focusedIcon, defaultIcon }: CustomBottomTabIconProps) => (
  <Icon
    name={focused ? focusedIcon : defaultIcon}
    size="sm"
    color={focused ? 'ColorIconPrimaryDefault' : 'ColorIconBaseWeak'}
  />
)
