import { CheckoutScreens } from '@kuvo/feature-module-checkout'
import { createKuvoStackNavigator, FeatureMarketplaceRoutes } from '@kuvo/util-navigation'

const Stack = createKuvoStackNavigator()

/** The cart's tab; its first screen has the tab's own name. */
export const CartNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen
      name={FeatureMarketplaceRoutes.FEATURE_JOURNEY_AUTHENTICATED_CART}
      getComponent={() => CheckoutScreens.CartSummaryScreen}
    />
  </Stack.Navigator>
)
