import { MarketplaceScreens } from '@kuvo/feature-module-marketplace'
import type { JourneyTab } from '@kuvo/ui-components'
import { createKuvoStackNavigator, FeatureMarketplaceRoutes as Routes } from '@kuvo/util-navigation'
import { CommonActions } from '@react-navigation/native'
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
export const openShopsFront: JourneyTab['listeners'] = ({ navigation }) => ({
  tabPress() {
    const shop = navigation.getState().routes.find(({ name }) => name === Routes.FEATURE_MODULE_MARKETPLACE_MAIN)?.state
    if (!shop?.key || shop.routes[0]?.name === FRONT) return
    navigation.dispatch({ ...CommonActions.reset({ index: 0, routes: [{ name: FRONT }] }), target: shop.key })
  },
})
