import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { use } from 'react'
import { View } from 'react-native'
import { NAVBAR_SAFE_BOTTOM_MARGIN, NAVBAR_TOTAL_MARGIN } from './navbar'

/**
 * Last child of a screen's scrolling content, so that its end can be scrolled clear of the tab bar. Where the same
 * screen is opened over the tabs, there is no bar to keep clear of.
 */
export function NavbarBottomPadding() {
  const hasBar = use(BottomTabBarHeightContext) !== undefined
  return <View style={{ height: hasBar ? NAVBAR_TOTAL_MARGIN : NAVBAR_SAFE_BOTTOM_MARGIN }} />
}
