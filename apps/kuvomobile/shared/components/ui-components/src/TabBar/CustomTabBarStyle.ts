import { elevation, KuvoV1Light } from '@kuvo/ui-theme'
import { StyleSheet } from 'react-native'
import { NAVBAR_HEIGHT } from '../layout/navbar'

/** For a bottom-tab navigator: `tabBarStyle`, `tabBarItemStyle`, and the menu beside the bar. */
export const CustomTabBarStyle = StyleSheet.create({
  tabBar: {
    flex: 1,
    height: NAVBAR_HEIGHT,
    // The container keeps the distance to the screen's edge.
    paddingBottom: 0,
    borderTopWidth: 0,
    borderRadius: 16,
    backgroundColor: KuvoV1Light.ColorBackgroundBaseDefault,
    boxShadow: elevation.floating,
  },
  tabBarItem: { height: 56, padding: 0, paddingVertical: 2, alignItems: 'center', justifyContent: 'center' },
  verticalTabBar: { borderRadius: 16, backgroundColor: 'transparent', boxShadow: elevation.floating },
})
