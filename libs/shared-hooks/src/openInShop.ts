import { FeatureMarketplaceRoutes as Routes } from '@kuvo/util-navigation'

export type ShopNavigation = {
  navigate: (route: string, params?: object) => void
  getState: () => { routeNames: string[] }
}

/** From outside, the shop begins with that screen: the way back leads to where one was, not to an earlier visit. */
export function openInShop({ navigate, getState }: ShopNavigation, screen: string, params?: object) {
  // It stands beside the present one, as in the shop itself.
  if (getState().routeNames.includes(screen)) return navigate(screen, params)
  const state = { routes: [{ name: screen, params }] }
  navigate(Routes.FEATURE_MODULE_MARKETPLACE_MAIN, { screen, params, state })
}
