/*
 * Shows a guest either the introduction or the tabs with the cart beside them. Which of the two is
 * mounted hangs on one local flag, so finishing the introduction takes its screen out of the
 * stack, and going back doesn't lead to it.
 */
import { CheckoutScreens } from '@kuvo/feature-module-checkout'
import { useAuth } from '@kuvo/shared-state'
import { createKuvoStackNavigator, FeatureJourneyGuestRoutes, FeatureMarketplaceRoutes } from '@kuvo/util-navigation'
import { useState } from 'react'
import { GuestScreens } from './GuestScreens'
import { marketplaceRoutes } from './tabs/MarketplaceNavigator'
import { TabNavigatorCf } from './tabs/TabNavigatorCf'

const { FEATURE_MODULE_MARKETPLACE_MAIN, FEATURE_JOURNEY_GUEST_CART } = FeatureMarketplaceRoutes

/**
 * Each key is a route and its value the names under it: the tabs' entry leads to the shop, and the
 * shop's entry is the list kept with its navigator.
 */
const Stack = createKuvoStackNavigator({
  [FeatureJourneyGuestRoutes.TAB_NAVIGATOR]: [FEATURE_MODULE_MARKETPLACE_MAIN],
  [FEATURE_MODULE_MARKETPLACE_MAIN]: marketplaceRoutes,
})

/** What somebody sees who looks around without an account: an introduction once, then the tabs. */
export function FeatureJourneyGuestStackNavigator() {
  // The stored value counts on the first render only; after that the introduction flips the flag
  // through setOnboarded.
  const [isOnboarded, setOnboarded] = useState(useAuth().isOnboarded)
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {isOnboarded ? (
        <>
          <Stack.Screen name={FeatureJourneyGuestRoutes.TAB_NAVIGATOR} component={TabNavigatorCf} />
          <Stack.Screen name={FEATURE_JOURNEY_GUEST_CART} getComponent={() => CheckoutScreens.CartSummaryScreen} />
        </>
      ) : (
        <Stack.Screen name={FeatureJourneyGuestRoutes.ONBOARDING}>
          {() => <GuestScreens.Onboarding setOnboarded={setOnboarded} />}
        </Stack.Screen>
      )}
    </Stack.Navigator>
  )
}
