import { BenefitsRoutesNavigator, createKuvoStackNavigator, useKuvoRoute } from '@kuvo/util-navigation'
import type { ComponentType } from 'react'
import { BenefitsModuleScreens } from '../BenefitsModuleScreens'

const Stack = createKuvoStackNavigator()

const {
  FEATURE_MODULE_LENDING_BENEFITS_PROFILE,
  FEATURE_MODULE_LENDING_BENEFITS_DETAILS,
  FEATURE_MODULE_LENDING_BENEFITS_DETAILS_MULTIPLY,
  FEATURE_MODULE_LENDING_ZELVO_DETAILS,
  FEATURE_MODULE_LENDING_SPINNING_WHEEL,
} = BenefitsRoutesNavigator

const screens: Record<string, () => ComponentType> = {
  [FEATURE_MODULE_LENDING_BENEFITS_PROFILE]: () => BenefitsModuleScreens.BenefitProfileScreen,
  [FEATURE_MODULE_LENDING_BENEFITS_DETAILS]: () => BenefitsModuleScreens.BenefitDetailsScreen,
  [FEATURE_MODULE_LENDING_BENEFITS_DETAILS_MULTIPLY]: () => BenefitsModuleScreens.DynamicDiscountScreen,
  [FEATURE_MODULE_LENDING_ZELVO_DETAILS]: () => BenefitsModuleScreens.ZelvoDetailsScreen,
  [FEATURE_MODULE_LENDING_SPINNING_WHEEL]: () => BenefitsModuleScreens.SpinningWheelDetailsScreen,
}

/**
 * The pages of the benefits. A journey holds this stack under the name of each of them, so that cards and links open
 * a page directly: the stack begins with the one that was asked for, else with the profile.
 */
function BenefitsModuleStackNavigator() {
  const { name, params } = useKuvoRoute<object | undefined>()
  return (
    <Stack.Navigator
      initialRouteName={name in screens ? name : FEATURE_MODULE_LENDING_BENEFITS_PROFILE}
      screenOptions={{ headerShown: false, gestureEnabled: false }}
    >
      {Object.entries(screens).map(([route, getComponent]) => (
        <Stack.Screen
          key={route}
          name={route}
          getComponent={getComponent}
          initialParams={route === name ? params : undefined}
        />
      ))}
    </Stack.Navigator>
  )
}

export const BenefitsModuleNavigation = { BenefitsModuleStackNavigator, BenefitsRoutesNavigator }
