import {
  createKuvoStackNavigator,
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureMarketplaceRoutes,
  FeatureModuleDepositsSettingsRoutes,
  FeatureProfileRoutes,
  lazyScreen,
} from '@kuvo/util-navigation'
import { ComingSoonScreen } from './ComingSoonScreen'
import { HomeScreen } from './home/HomeScreen'

const Stack = createKuvoStackNavigator()

const Profile = lazyScreen(() => import('./profile/Profile'), 'Profile')

/** What a saver sees: for now a plain home, and their profile. */
export const FeatureJourneyAuthenticatedFCStackNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={FeatureJourneyAuthenticatedCfRoutes.HOME} component={HomeScreen} />
    <Stack.Screen name={FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN} component={Profile} />
    <Stack.Screen name={FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN} component={ComingSoonScreen} />
    <Stack.Screen name={FeatureProfileRoutes.FEATURE_MODULE_PURCHASES} component={ComingSoonScreen} />
    <Stack.Screen name={FeatureModuleDepositsSettingsRoutes.SETTINGS} component={ComingSoonScreen} />
  </Stack.Navigator>
)
