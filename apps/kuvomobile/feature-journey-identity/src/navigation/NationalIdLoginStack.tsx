import { NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import { createKuvoStackNavigator } from '@kuvo/util-navigation'
import { loginScreens } from './loginScreens'
import { screensOf } from './screensOf'

const Stack = createKuvoStackNavigator()

export function NationalIdLoginStack() {
  return (
    <Stack.Navigator
      initialRouteName={NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_INPUT}
      screenOptions={{ headerShown: false }}
    >
      {screensOf(Stack.Screen, loginScreens())}
    </Stack.Navigator>
  )
}
