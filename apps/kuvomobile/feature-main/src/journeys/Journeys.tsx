import {
  EmailVerificationNavigation,
  FeatureModuleAuthStackNavigator,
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
import { useDialogsEndWith } from './useDialogsEndWith'
import { useJourney } from './useJourney'
import { useLogoutNotice } from './useLogoutNotice'

const Stack = createKuvoStackNavigator()

// Called in development builds only, so that the others hold nothing of it.
const getDeveloperScreen = () => __DEV__ && require('../developer/pages').DeveloperScreen

/** The first routes of each kind of user; another kind never finds them. */
export function Journeys() {
  const journey = useJourney()
  useDialogsEndWith(journey)
  useLogoutNotice()
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {journey === 'identity' && (
        <Stack.Screen name="FEATURE_JOURNEY_IDENTITY" getComponent={() => FeatureModuleAuthStackNavigator} />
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
      {/* Opens with the link zurezova://screenName=FEATURE_DEVELOPER&guestScreenName=FEATURE_DEVELOPER */}
      {__DEV__ && <Stack.Screen name="FEATURE_DEVELOPER" getComponent={getDeveloperScreen} />}
    </Stack.Navigator>
  )
}
