import { MarketplaceScreens } from '@kuvo/feature-module-marketplace'
import { MerchantsModuleScreens, merchantIdOf } from '@kuvo/feature-module-merchants'
import { createKuvoStackNavigator, FeatureMarketplaceRoutes as Routes } from '@kuvo/util-navigation'
import type { ComponentType } from 'react'
import { GuestScreens } from '../GuestScreens'
import { Filters } from '../shop/Filters'
import { SearchResults } from '../shop/SearchResults'

const Stack = createKuvoStackNavigator()

const screens: [name: string, getComponent: () => ComponentType][] = [
  [Routes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU, () => GuestScreens.SuggestionsForYou],
  [Routes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS, () => SearchResults],
  [Routes.FEATURE_MODULE_MARKETPLACE_FILTERS, () => Filters],
  [Routes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL, () => MarketplaceScreens.ProductDetail],
  [Routes.FEATURE_MODULE_MARKETPLACE_LANDING_PAGE, () => MarketplaceScreens.LandingPage],
  [Routes.FEATURE_MODULE_MARKETPLACE_LIVE_SHOPPING, () => MarketplaceScreens.LiveShoppingV2],
  [Routes.FEATURE_MODULE_MARKETPLACE_INCENTIVES_AWARENESS, () => MarketplaceScreens.IncentivesAwareness],
  [Routes.FEATURE_MODULE_MERCHANT_PROFILE, () => MerchantsModuleScreens.MerchantProfileScreen],
  [Routes.FEATURE_MODULE_MERCHANT_STORES, () => MerchantsModuleScreens.MerchantStores],
]
if (__DEV__) screens.push([Routes.FEATURE_MODULE_MARKETPLACE_PRODUCTS, () => MarketplaceScreens.Products])

/** Whoever is elsewhere in the journey reaches them by name. */
export const marketplaceRoutes = screens.map(([name]) => name)

export const MarketplaceNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    {screens.map(([name, getComponent]) => (
      <Stack.Screen
        key={name}
        name={name}
        getComponent={getComponent}
        getId={name === Routes.FEATURE_MODULE_MERCHANT_PROFILE ? merchantIdOf : undefined}
      />
    ))}
  </Stack.Navigator>
)
