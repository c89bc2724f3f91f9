import { MarketplaceScreens } from '@kuvo/feature-module-marketplace'
import type { JourneyTab } from '@kuvo/ui-components'
import { createKuvoStackNavigator, FeatureMarketplaceRoutes as Routes } from '@kuvo/util-navigation'
import { getFocusedRouteNameFromRoute } from '@react-navigation/native'
import { GuestScreens } from '../GuestScreens'
import { SearchResults } from '../shop/SearchResults'

const Stack = createKuvoStackNavigator()

const FRONT = Routes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU

export const MarketplaceNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={FRONT} getComponent={() => GuestScreens.SuggestionsForYou} />
    <Stack.Screen name={Routes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS} getComponent={() => SearchResults} />
    <Stack.Screen
      name={Routes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL}
      getComponent={() => MarketplaceScreens.ProductDetail}
    />
    <Stack.Screen name={Routes.FEATURE_MODULE_MARKETPLACE_PRODUCTS} getComponent={() => MarketplaceScreens.Products} />
    <Stack.Screen
      name={Routes.FEATURE_MODULE_MARKETPLACE_LANDING_PAGE}
      getComponent={() => MarketplaceScreens.LandingPage}
    />
    <Stack.Screen
      name={Routes.FEATURE_MODULE_MARKETPLACE_LIVE_SHOPPING}
      getComponent={() => MarketplaceScreens.LiveShoppingV2}
    />
  </Stack.Navigator>
)

/** Whoever came to the shop by a search has that at the bottom of its stack: the tab itself leads to the front. */
export const openShopsFront: JourneyTab['listeners'] = ({ navigation, route }) => ({
  tabPress(press) {
    const shop = navigation.getState().routes.find(({ key }) => key === route.key)
    const first = shop?.state ? shop.state.routes[0]?.name : getFocusedRouteNameFromRoute(route)
    if (!first || first === FRONT) return
    press.preventDefault()
    navigation.navigate(route.name, { screen: FRONT })
  },
})
