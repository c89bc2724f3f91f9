import {
  createKuvoStackNavigator,
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureJourneyAuthenticatedSasRoutes,
  FeatureModuleLendingRoutes,
  OriginationsRoutes,
  PurchasesRoutesNavigator,
} from '@kuvo/util-navigation'
import { ComingSoonScreen } from './ComingSoonScreen'
import { TabNavigator } from './tabs/TabNavigator'

const Stack = createKuvoStackNavigator()

/** What a credit customer sees: the tabs, and the screens that open over them. */
export const FeatureJourneyAuthenticatedStackNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={FeatureJourneyAuthenticatedSasRoutes.TAB_NAVIGATOR} component={TabNavigator} />
    <Stack.Screen name={FeatureJourneyAuthenticatedCfRoutes.EDUCATIONAL_BANNER} component={ComingSoonScreen} />
    <Stack.Screen name={FeatureModuleLendingRoutes.REPAY} component={ComingSoonScreen} />
    <Stack.Screen name={OriginationsRoutes.FEATURE_JOURNEY_ORIGINATIONS} component={ComingSoonScreen} />
    <Stack.Screen name={PurchasesRoutesNavigator.FEATURE_MODULE_PURCHASES_MAIN} component={ComingSoonScreen} />
  </Stack.Navigator>
)
