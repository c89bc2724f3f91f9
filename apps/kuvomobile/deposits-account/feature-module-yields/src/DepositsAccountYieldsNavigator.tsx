import { DepositsModuleComponents } from '@kuvo/feature-module-account-information'
import { useTheme } from '@kuvo/ui-theme'
import { createKuvoStackNavigator, FeatureModuleDepositsYieldsRoutes as Routes } from '@kuvo/util-navigation'
import { Layout } from './layout/Header'
import { Screens } from './Screens'

const Stack = createKuvoStackNavigator()

/** What the savings account has earned, and why. */
export function DepositsAccountYieldsNavigator() {
  const theme = useTheme()
  return (
    <DepositsModuleComponents.WithAccount>
      <Stack.Navigator
        initialRouteName={Routes.YIELDS_SUMMARY}
        screenOptions={{
          headerLeft: () => <Layout.Header.Back />,
          headerTitle: () => <Layout.Header.Title />,
          headerTitleAlign: 'center',
          headerBackVisible: false,
          headerShadowVisible: false,
          contentStyle: { backgroundColor: theme.color.background.neutral.default },
          headerStyle: { backgroundColor: theme.color.background.neutral.default },
        }}
      >
        <Stack.Screen
          name={Routes.YIELDS_SUMMARY}
          getComponent={() => Screens.YieldsSummary}
          options={{ headerRight: () => <Layout.Header.Info /> }}
        />
        <Stack.Screen name={Routes.YIELDS_DETAILS} getComponent={() => Screens.YieldsDetails} />
        <Stack.Screen name={Routes.YIELDS_FAQ} getComponent={() => Screens.YieldsFAQ} />
        <Stack.Screen name={Routes.YIELDS_INFO} getComponent={() => Screens.YieldsInfo} />
      </Stack.Navigator>
    </DepositsModuleComponents.WithAccount>
  )
}
