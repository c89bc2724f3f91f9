import { BottomTabBarContainer, CustomBottomTabLabel, CustomTabBarStyle } from '@kuvo/ui-components'
import {
  createKuvoTabNavigator,
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureMarketplaceRoutes,
  FeatureModuleLendingRoutes,
} from '@kuvo/util-navigation'
import { BottomTabBar } from '@react-navigation/bottom-tabs'
import { useTranslation } from 'react-i18next'
import { ComingSoonScreen } from '../ComingSoonScreen'
import { CreditsScreenV2Screen } from '../credits/CreditsScreenV2Screen'
import { HomeScreen } from '../home/HomeScreen'
import { CartTabIcon, CreditsTabIcon, HomeTabIcon, MarketplaceTabIcon } from './icons'
import { reportTabPress } from './reportTabPress'

const Tab = createKuvoTabNavigator()

const tabs = [
  { name: FeatureJourneyAuthenticatedCfRoutes.HOME, text: 'home', icon: HomeTabIcon, component: HomeScreen },
  {
    name: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN,
    text: 'marketplace',
    icon: MarketplaceTabIcon,
    component: ComingSoonScreen,
  },
  {
    name: FeatureMarketplaceRoutes.FEATURE_JOURNEY_AUTHENTICATED_CART,
    text: 'cart',
    icon: CartTabIcon,
    component: ComingSoonScreen,
  },
  {
    name: FeatureModuleLendingRoutes.CREDITS,
    text: 'credits',
    icon: CreditsTabIcon,
    component: CreditsScreenV2Screen,
  },
]

export function TabNavigator() {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'tabs' })
  return (
    <Tab.Navigator
      // Each tab goes back to the home, and from there out of the app.
      backBehavior="initialRoute"
      screenOptions={{
        headerShown: false,
        tabBarStyle: CustomTabBarStyle.tabBar,
        tabBarItemStyle: CustomTabBarStyle.tabBarItem,
        tabBarHideOnKeyboard: true,
      }}
      safeAreaInsets={{ bottom: 0 }}
      screenListeners={({ navigation, route }) => ({ tabPress: () => reportTabPress(navigation.getState(), route) })}
      tabBar={(props) => (
        <BottomTabBarContainer>
          <BottomTabBar {...props} />
        </BottomTabBarContainer>
      )}
    >
      {tabs.map(({ name, text, icon, component }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={component}
          options={{
            title: t(text),
            tabBarIcon: icon,
            tabBarLabel: ({ focused }) => <CustomBottomTabLabel focused={focused} label={t(text)} />,
          }}
        />
      ))}
    </Tab.Navigator>
  )
}
