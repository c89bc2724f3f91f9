import { CheckoutScreens } from '@kuvo/feature-module-checkout'
import { useAuth } from '@kuvo/shared-state'
import { createKuvoStackNavigator, FeatureJourneyGuestRoutes, FeatureMarketplaceRoutes } from '@kuvo/util-navigation'
import { useState } from 'react'
import { GuestScreens } from './GuestScreens'
import { TabNavigatorCf } from './tabs/TabNavigatorCf'

const Stack = createKuvoStackNavigator()

/** What somebody sees who looks around without an account: an introduction once, then the tabs. */
export function FeatureJourneyGuestStackNavigator() {
  const [isOnboarded, setOnboarded] = useState(useAuth().isOnboarded)
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {isOnboarded ? (
        <>
          <Stack.Screen name={FeatureJourneyGuestRoutes.TAB_NAVIGATOR} component={TabNavigatorCf} />
          <Stack.Screen
            name={FeatureMarketplaceRoutes.FEATURE_JOURNEY_GUEST_CART}
            getComponent={() => CheckoutScreens.CartSummaryScreen}
          />
        </>
      ) : (
        <Stack.Screen name={FeatureJourneyGuestRoutes.ONBOARDING}>
          {() => <GuestScreens.Onboarding setOnboarded={setOnboarded} />}
        </Stack.Screen>
      )}
    </Stack.Navigator>
  )
}
