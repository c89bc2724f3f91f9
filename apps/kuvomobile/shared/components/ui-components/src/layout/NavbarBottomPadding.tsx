import { View } from 'react-native'
import { NAVBAR_TOTAL_MARGIN } from './navbar'

/** Last child of a tab screen's scrolling content, so that its end can be scrolled clear of the bar. */
export const NavbarBottomPadding = () => <View style={{ height: NAVBAR_TOTAL_MARGIN }} />
