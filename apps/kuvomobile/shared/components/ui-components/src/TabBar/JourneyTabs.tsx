import { ampli } from '@kuvo/data-access-analytics'
import type { SharedState } from '@kuvo/shared-state'
import type { IconName } from '@kuvo/ui-icons'
import { createKuvoTabNavigator } from '@kuvo/util-navigation'
import { BottomTabBar } from '@react-navigation/bottom-tabs'
import type { NavigationState } from '@react-navigation/native'
import type { ComponentProps, ComponentType, ReactNode } from 'react'
import { useSelector } from 'react-redux'
import { BottomTabBarContainer } from './BottomTabBarContainer'
import { CustomBottomTabIcon } from './CustomBottomTabIcon'
import { CustomBottomTabLabel } from './CustomBottomTabLabel'
import { CustomTabBarStyle } from './CustomTabBarStyle'

const Tab = createKuvoTabNavigator()

type Place = { focused: boolean }

export interface JourneyTab {
  name: string
  label: string
  /** What is read aloud in place of the label and of what its icon holds. */
  accessibilityLabel?: string
  /** At rest and while it's open, or a drawing of its own. */
  icon: [IconName, IconName] | ((place: Place) => ReactNode)
  /** Read at the first visit. */
  getComponent: () => ComponentType
  testID?: string
  listeners?: ComponentProps<typeof Tab.Screen>['listeners']
}

interface JourneyTabsProps {
  tabs: JourneyTab[]
  /** Hears of every move, also inside a tab. */
  onMove?: (route: NavigationState['routes'][number]) => void
}

/** The places of a journey, with the floating bar. A screen takes the bar away by `tabBarVisibility`. */
export function JourneyTabs({ tabs, onMove }: JourneyTabsProps) {
  const isBarShown = useSelector(({ main }: SharedState) => main.tabBarVisibility)
  return (
    <Tab.Navigator
      // Each tab goes back to the first one, and from there out of the app.
      backBehavior="initialRoute"
      screenOptions={{
        headerShown: false,
        tabBarStyle: CustomTabBarStyle.tabBar,
        tabBarItemStyle: CustomTabBarStyle.tabBarItem,
        tabBarHideOnKeyboard: true,
      }}
      safeAreaInsets={{ bottom: 0 }}
      screenListeners={({ navigation, route }) => ({
        tabPress: () => reportTabPress(navigation.getState(), route),
        state: ({ data: { state } }) => {
          const open = state.routes[state.index]
          if (open) onMove?.(open as NavigationState['routes'][number])
        },
      })}
      tabBar={(props) =>
        isBarShown && (
          <BottomTabBarContainer>
            <BottomTabBar {...props} />
          </BottomTabBarContainer>
        )
      }
    >
      {tabs.map(({ name, label, accessibilityLabel, icon, testID, getComponent, listeners }) => (
        <Tab.Screen
          key={name}
          name={name}
          getComponent={getComponent}
          listeners={listeners}
          options={{
            title: label,
            tabBarAccessibilityLabel: accessibilityLabel,
            tabBarButtonTestID: testID,
            tabBarIcon: typeof icon === 'function' ? icon : iconOf(icon),
            tabBarLabel: ({ focused }) => <CustomBottomTabLabel focused={focused} label={label} />,
          }}
        />
      ))}
    </Tab.Navigator>
  )
}

const iconOf =
  ([atRest, open]: [IconName, IconName]) =>
  ({ focused }: Place) => <CustomBottomTabIcon focused={focused} defaultIcon={atRest} focusedIcon={open} />

/** From which tab somebody went to which; a press without a visit before it tells nothing. */
function reportTabPress(state: NavigationState, pressed: { name: string }) {
  const last = state.history?.at(-1) as { key?: string } | undefined
  const current = state.routes.find(({ key }) => key === last?.key)?.name
  if (current) ampli.selectNavBar({ currentTab: current, selectedTab: pressed.name, screenName: current })
}
