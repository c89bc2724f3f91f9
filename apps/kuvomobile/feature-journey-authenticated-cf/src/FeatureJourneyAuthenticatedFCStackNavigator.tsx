import { createOrchestratorJourneyScreens } from '@kuvo/feature-journey-orchestrator'
import { CheckoutModuleNavigator, insideCheckout } from '@kuvo/feature-module-checkout'
import { MarketplaceNavigator, marketplaceRoutes } from '@kuvo/feature-module-client-shop'
import { DepositsAccount, useSavingsScreens } from '@kuvo/feature-module-deposits-account'
import { createPurchasesScreens } from '@kuvo/feature-module-purchases'
import {
  CheckoutRoutes,
  createKuvoStackNavigator,
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureMarketplaceRoutes,
  FeatureProfileRoutes,
  lazyScreen,
} from '@kuvo/util-navigation'
import { HomeScreen } from './home/HomeScreen'

const { FEATURE_MODULE_MARKETPLACE_MAIN } = FeatureMarketplaceRoutes

const Stack = createKuvoStackNavigator({ [FEATURE_MODULE_MARKETPLACE_MAIN]: marketplaceRoutes, ...insideCheckout })

const Profile = lazyScreen(() => import('./profile/Profile'), 'Profile')

/** What a saver sees: for now a plain home, their profile, and the shop. */
export const FeatureJourneyAuthenticatedFCStackNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={FeatureJourneyAuthenticatedCfRoutes.HOME} component={HomeScreen} />
    <Stack.Screen name={FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN} component={Profile} />
    <Stack.Screen name={FEATURE_MODULE_MARKETPLACE_MAIN} getComponent={() => MarketplaceNavigator} />
    <Stack.Screen name={CheckoutRoutes.FEATURE_MODULE_CHECKOUT} getComponent={() => CheckoutModuleNavigator} />
    <Stack.Screen name={FeatureJourneyAuthenticatedCfRoutes.DEPOSITS} component={DepositsAccount} />
    {useSavingsScreens(Stack)}
    {createOrchestratorJourneyScreens(Stack)}
    {createPurchasesScreens(Stack)}
  </Stack.Navigator>
)
