import {
  EmailVerificationNavigation,
  IdentityJourney,
  IdentityVerificationStackNavigator,
  SecureDeviceStackNavigator,
} from '@kuvo/feature-journey-identity'
import {
  createKuvoStackNavigator,
  FeatureIdentityVerificationRoutes,
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureJourneyGuestRoutes,
  FeatureModuleEmailVerificationRoutes,
  FeatureModuleSecureDeviceRoutes,
} from '@kuvo/util-navigation'
import { HomeScreen } from '../screens/HomeScreen'
import { useJourney } from './useJourney'

const Stack = createKuvoStackNavigator()

/** The first routes of each kind of user; another kind never finds them. */
export function Journeys() {
  const journey = useJourney()
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {journey === 'identity' && (
        <Stack.Screen name="FEATURE_JOURNEY_IDENTITY" getComponent={() => IdentityJourney} />
      )}
      {journey === 'guest' && <Stack.Screen name={FeatureJourneyGuestRoutes.HOME} getComponent={() => HomeScreen} />}
      {journey.startsWith('authenticated') && (
        <Stack.Group>
          <Stack.Screen name={FeatureJourneyAuthenticatedCfRoutes.HOME} getComponent={() => HomeScreen} />
          <Stack.Screen
            name={FeatureModuleSecureDeviceRoutes.FEATURE_MODULE_SECURE_DEVICE}
            getComponent={() => SecureDeviceStackNavigator}
          />
          <Stack.Screen
            name={FeatureModuleEmailVerificationRoutes.EMAIL_VERIFICATION}
            getComponent={() => EmailVerificationNavigation}
          />
          <Stack.Screen
            name={FeatureIdentityVerificationRoutes.FEATURE_MODULE_IDENTITY_VERIFICATION}
            getComponent={() => IdentityVerificationStackNavigator}
          />
        </Stack.Group>
      )}
    </Stack.Navigator>
  )
}
