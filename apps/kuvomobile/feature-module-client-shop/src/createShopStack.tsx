import { MarketplaceScreens } from '@kuvo/feature-module-marketplace'
import { MerchantsModuleScreens, merchantIdOf } from '@kuvo/feature-module-merchants'
import { createKuvoStackNavigator, FeatureMarketplaceRoutes as Routes } from '@kuvo/util-navigation'
import type { ComponentType } from 'react'

type Screens = [name: string, getComponent: () => ComponentType][]

/** Alike for everybody. */
const common: Screens = [
  [Routes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL, () => MarketplaceScreens.ProductDetail],
  [Routes.FEATURE_MODULE_MARKETPLACE_LANDING_PAGE, () => MarketplaceScreens.LandingPage],
  [Routes.FEATURE_MODULE_MARKETPLACE_LIVE_SHOPPING, () => MarketplaceScreens.LiveShoppingV2],
  [Routes.FEATURE_MODULE_MARKETPLACE_INCENTIVES_AWARENESS, () => MarketplaceScreens.IncentivesAwareness],
  [Routes.FEATURE_MODULE_MERCHANT_PROFILE, () => MerchantsModuleScreens.MerchantProfileScreen],
  [Routes.FEATURE_MODULE_MERCHANT_STORES, () => MerchantsModuleScreens.MerchantStores],
]
if (__DEV__) common.push([Routes.FEATURE_MODULE_MARKETPLACE_PRODUCTS, () => MarketplaceScreens.Products])

/** The shop, with the screens that a journey has of its own. It opens with the first of them. */
export function createShopStack(own: Screens) {
  const Stack = createKuvoStackNavigator()
  const screens = [...own, ...common]
  return {
    /** Whoever is elsewhere in the journey reaches them by name. */
    marketplaceRoutes: screens.map(([name]) => name),
    MarketplaceNavigator: () => (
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
    ),
  }
}
