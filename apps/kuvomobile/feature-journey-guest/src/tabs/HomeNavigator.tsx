/*
 * Stacks the guest's home page and the categories, without headers. A feature toggle decides which
 * home page is shown.
 */
import { DEPOSITS_FEATURE_TOGGLES, getToggle } from '@kuvo/data-access-feature-toggle'
import { createKuvoStackNavigator, FeatureJourneyGuestRoutes, FeatureMarketplaceRoutes } from '@kuvo/util-navigation'
import { GuestScreens } from '../GuestScreens'

const Stack = createKuvoStackNavigator()

export function HomeNavigator() {
  // Memoised, the flag would be read once.
  'use no memo'
  // Without a value for the toggle, `false` chooses `Home`. It is read on render, so a later
  // change shows at the next one.
  const isForSavers = getToggle(DEPOSITS_FEATURE_TOGGLES.HOME_FOR_CF_RELEASE, false)
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen
        name={FeatureJourneyGuestRoutes.HOME_SCREEN}
        component={isForSavers ? GuestScreens.HomeCF : GuestScreens.Home}
      />
      <Stack.Screen
        name={FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_CATEGORIES}
        getComponent={() => GuestScreens.Categories}
      />
    </Stack.Navigator>
  )
}
