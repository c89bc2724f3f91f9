import { MarketplaceScreens } from '@kuvo/feature-module-marketplace'
import { createKuvoStackNavigator, FeatureMarketplaceRoutes as Routes } from '@kuvo/util-navigation'
import { GuestScreens } from '../GuestScreens'
import { Filters } from '../shop/Filters'
import { SearchResults } from '../shop/SearchResults'

const Stack = createKuvoStackNavigator()

export const MarketplaceNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen
      name={Routes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU}
      getComponent={() => GuestScreens.SuggestionsForYou}
    />
    <Stack.Screen name={Routes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS} getComponent={() => SearchResults} />
    <Stack.Screen name={Routes.FEATURE_MODULE_MARKETPLACE_FILTERS} getComponent={() => Filters} />
    <Stack.Screen
      name={Routes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL}
      getComponent={() => MarketplaceScreens.ProductDetail}
    />
    {__DEV__ && (
      <Stack.Screen
        name={Routes.FEATURE_MODULE_MARKETPLACE_PRODUCTS}
        getComponent={() => MarketplaceScreens.Products}
      />
    )}
    <Stack.Screen
      name={Routes.FEATURE_MODULE_MARKETPLACE_LANDING_PAGE}
      getComponent={() => MarketplaceScreens.LandingPage}
    />
    <Stack.Screen
      name={Routes.FEATURE_MODULE_MARKETPLACE_LIVE_SHOPPING}
      getComponent={() => MarketplaceScreens.LiveShoppingV2}
    />
    <Stack.Screen
      name={Routes.FEATURE_MODULE_MARKETPLACE_INCENTIVES_AWARENESS}
      getComponent={() => MarketplaceScreens.IncentivesAwareness}
    />
    <Stack.Screen
      name={Routes.FEATURE_MODULE_MERCHANT_PROFILE}
      getComponent={() => MarketplaceScreens.MerchantProfile}
    />
  </Stack.Navigator>
)
