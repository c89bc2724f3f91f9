import { AuthRoutes } from '@kuvo/feature-module-auth'
import { createKuvoStackNavigator } from '@kuvo/util-navigation'
import { LegalConsentProvider } from '../consents/LegalConsentContext'
import { NationalIdLoginProvider } from '../login/NationalIdLoginContext'
import { journeyScreens } from './journeyScreens'
import { screensOf } from './screensOf'

const Stack = createKuvoStackNavigator()

/** All that somebody meets who is neither logged in nor a guest. */
export function IdentityJourney() {
  return (
    <LegalConsentProvider>
      <NationalIdLoginProvider>
        <Stack.Navigator
          initialRouteName={AuthRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_START_SCREEN}
          screenOptions={({ route }) => ({
            headerShown: false,
            // It greets with the start screen’s own landscape.
            animation: route.name === AuthRoutes.FEATURE_MODULE_IDENTITY_WELCOME_PASSWORD_INPUT ? 'fade' : 'default',
          })}
        >
          {screensOf(Stack.Screen, journeyScreens())}
        </Stack.Navigator>
      </NationalIdLoginProvider>
    </LegalConsentProvider>
  )
}
