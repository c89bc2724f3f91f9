/*
 * Lays out the guest's three tabs, home, marketplace and profile, with a collapsible banner beside
 * them. On each move the tabs hand over the route, `withScreen` makes sure that it names an inner
 * screen, and `validateBannerState` gets the result.
 */
import { openShopsFront } from '@kuvo/feature-module-marketplace'
import { type JourneyTab, JourneyTabs } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { FeatureJourneyGuestRoutes, FeatureMarketplaceRoutes, FeatureProfileRoutes } from '@kuvo/util-navigation'
import { getFocusedRouteNameFromRoute, type Route } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'
import { CollapsibleBanner } from '../banners/CollapsibleBanner'
import { CollapsibleBannerProvider } from '../banners/CollapsibleBannerContext'
import { type OpenRoute, useGuestBanner } from '../banners/useGuestBanner'
import { HomeNavigator } from './HomeNavigator'
import { MarketplaceNavigator } from './MarketplaceNavigator'
import { ProfileNavigator } from './ProfileNavigator'

/**
 * `Tabs` and the banner are siblings, so the provider has to enclose both for them to share its
 * state.
 */
export const TabNavigatorCf = () => (
  <CollapsibleBannerProvider>
    <Tabs />
    <CollapsibleBanner />
  </CollapsibleBannerProvider>
)

function Tabs() {
  const { t } = useTranslation('feature-journey-guest', { keyPrefix: 'tabs' })
  const { validateBannerState } = useGuestBanner()
  const tabs: JourneyTab[] = [
    {
      name: FeatureJourneyGuestRoutes.HOME,
      label: t('home'),
      icon: [IconName.Home, IconName.HomeFilled],
      getComponent: () => HomeNavigator,
    },
    {
      name: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN,
      label: t('marketplace'),
      icon: [IconName.Bag, IconName.BagFilled],
      getComponent: () => MarketplaceNavigator,
      listeners: openShopsFront,
    },
    {
      name: FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN,
      label: t('profile'),
      icon: [IconName.User, IconName.UserFilled],
      getComponent: () => ProfileNavigator,
    },
  ]
  return <JourneyTabs tabs={tabs} onMove={(route) => validateBannerState(withScreen(route))} />
}

/** A tab that nobody has moved in doesn't tell its screen: that's the first one, or the one it was opened for. */
function withScreen(route: Route<string> & OpenRoute): OpenRoute {
  // Once a tab's own navigator has state, the route already tells its screen and passes unchanged.
  if (route.state) return route
  // Without state, this reads the `screen` parameter. When `Categories` opens the marketplace,
  // that is the search results route; a home tab opened without parameters has none, and gets
  // `HOME_SCREEN`.
  const name = getFocusedRouteNameFromRoute(route) ?? FeatureJourneyGuestRoutes.HOME_SCREEN
  // Built in the shape of real navigation state, so the banner's check needs no second case.
  return { name: route.name, state: { routes: [{ name }] } }
}
