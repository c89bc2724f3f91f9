import type { JourneyTab } from '@kuvo/ui-components'
import { FeatureMarketplaceRoutes } from '@kuvo/util-navigation'
import { getFocusedRouteNameFromRoute } from '@react-navigation/native'

const FRONT = FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU

type Tab = Parameters<Extract<JourneyTab['listeners'], (tab: never) => unknown>>[0]

/** Whoever came to the shop by a search has that at the bottom of its stack: the tab itself leads to the front. */
export const openShopsFront = ({ navigation, route }: Tab) => ({
  tabPress(press: { preventDefault: () => void }) {
    const shop = navigation.getState().routes.find(({ key }: { key: string }) => key === route.key)
    const first = shop?.state ? shop.state.routes[0]?.name : getFocusedRouteNameFromRoute(route)
    if (!first || first === FRONT) return
    press.preventDefault()
    navigation.navigate(route.name, { screen: FRONT })
  },
})
