/*
 * Hosts the sign-up's screens, beginning with the phone number. The provider stands around the
 * navigator, so the steps share one state that outlives each single screen.
 */
import { AccountCreationRoutes, createKuvoStackNavigator } from '@kuvo/util-navigation'
import { screensOf } from '../navigation/screensOf'
import { AccountCreationProvider } from './journey/AccountCreationProvider'
import { accountCreationScreens } from './steps'

const Stack = createKuvoStackNavigator()

export function AccountCreationStack() {
  return (
    <AccountCreationProvider>
      <Stack.Navigator
        initialRouteName={AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_CELLPHONE_INPUT}
        screenOptions={{ headerShown: false }}
      >
        {screensOf(Stack.Screen, accountCreationScreens)}
      </Stack.Navigator>
    </AccountCreationProvider>
  )
}
