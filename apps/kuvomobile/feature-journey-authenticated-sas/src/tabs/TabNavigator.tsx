/*
 * Lays out four bottom tabs, home, shop, cart and credits, and decides what a press on the shop or
 * the cart does before the tab bar acts on it. One call of the awareness hook feeds both the
 * shop's icon and its listeners, so the two work from the same values. The listeners are made
 * during render and run later with the tab's own navigation.
 */
import { useCartStructureRework } from '@kuvo/data-access-feature-toggle'
import { MarketplaceNavigator } from '@kuvo/feature-module-client-shop'
import { openShopsFront } from '@kuvo/feature-module-marketplace'
import { MARKETPLACE_ACTIONS, type SharedState, useAuth } from '@kuvo/shared-state'
import { type JourneyTab, JourneyTabs } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import {
  areRoutesInStack,
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureModuleCheckoutRoutes,
  FeatureModuleLendingRoutes,
  FeatureMarketplaceRoutes as Routes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useDispatch, useSelector } from 'react-redux'
import { AuthenticatedScreens } from '../AuthenticatedScreens'
import { useMarketplaceAwareness } from '../awareness/useMarketplaceAwareness'
import { CreditsScreenV2Screen } from '../credits/CreditsScreenV2Screen'
import { CartNavigator } from './CartNavigator'
import { CartTabIcon } from './CartTabIcon'
import { MarketplaceTabIcon } from './MarketplaceTabIcon'

/** With one of these open in any tab, the shop's own tab begins anew. */
const SHOP_PAGES = [
  Routes.FEATURE_MODULE_FAVORITES_MAIN,
  Routes.FEATURE_MODULE_MERCHANT_PROFILE,
  Routes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL,
  Routes.FEATURE_MODULE_MARKETPLACE_LANDING_PAGE,
]

type TabPress = { preventDefault: () => void }
/**
 * Takes the function form out of the listener types a tab may have, so that both hooks below are
 * handed the tab and can ask its navigation at the time of a press.
 */
type Listeners = Extract<JourneyTab['listeners'], (tab: never) => unknown>

export function TabNavigator() {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'tabs' })
  const awareness = useMarketplaceAwareness()
  const onMarketplacePress = useMarketplacePress(awareness)
  const onCartPress = useCartPress()
  // Selects the number alone, so a new picture or animation in the cart doesn't redraw the tabs
  // through this selector. Above 0 it gives the cart a label of its own for screen readers; at 0
  // that label is undefined.
  const count = useSelector(({ marketplace }: SharedState) => marketplace.cart.itemQuantity)
  const tabs: JourneyTab[] = [
    {
      name: FeatureJourneyAuthenticatedCfRoutes.HOME,
      label: t('home'),
      icon: [IconName.Home, IconName.HomeFilled],
      getComponent: () => AuthenticatedScreens.Home,
    },
    {
      name: Routes.FEATURE_MODULE_MARKETPLACE_MAIN,
      label: t('marketplace'),
      icon: ({ focused }) => <MarketplaceTabIcon focused={focused} awareness={awareness} />,
      getComponent: () => MarketplaceNavigator,
      listeners: onMarketplacePress,
    },
    {
      name: Routes.FEATURE_JOURNEY_AUTHENTICATED_CART,
      label: t('cart'),
      accessibilityLabel: count > 0 ? t('full-cart', { count }) : undefined,
      icon: CartTabIcon,
      getComponent: () => CartNavigator,
      listeners: onCartPress,
    },
    {
      name: FeatureModuleLendingRoutes.CREDITS,
      label: t('credits'),
      icon: [IconName.Wallet, IconName.WalletFilled],
      getComponent: () => CreditsScreenV2Screen,
    },
  ]
  return <JourneyTabs tabs={tabs} />
}

function useMarketplacePress({
  enableMarketplaceAwareness,
  onMarketplaceVisit,
}: ReturnType<typeof useMarketplaceAwareness>): Listeners {
  // Called on focus and on press, since a press on the tab already in front brings no focus. A
  // press that does bring it calls this twice.
  const noteVisit = () => {
    if (enableMarketplaceAwareness) onMarketplaceVisit()
  }
  return (tab) => ({
    // Many ways lead to the shop, not its tab alone.
    focus: noteVisit,
    tabPress(press) {
      noteVisit()
      // Asked at the press, as pages may have been opened since the last render. The default is
      // stopped so that the bar's own handling doesn't act on top of the reset, whose new state
      // names the shop alone and none of its nested pages.
      if (areRoutesInStack(tab.navigation.getState(), SHOP_PAGES)) {
        press.preventDefault()
        tab.navigation.reset({ index: 0, routes: [{ name: Routes.FEATURE_MODULE_MARKETPLACE_MAIN }] })
      } else {
        openShopsFront(tab).tabPress(press)
      }
    },
  })
}

function useCartPress(): Listeners {
  const { id } = useAuth()
  const { isNavbarRemovalEnabled } = useCartStructureRework(id)
  const navigation = useKuvoNavigation()
  const dispatch = useDispatch()

  /** The cart stands over the tabs then. */
  function handleCartPress(press: TabPress) {
    press.preventDefault()
    navigation.navigate(FeatureModuleCheckoutRoutes.FEATURE_MODULE_CHECKOUT_CART_SUMMARY)
  }
  return (tab) => ({
    tabPress(press) {
      // With the switch on, a press doesn't enter this tab and asks for no refresh. Otherwise
      // focus is read before the bar switches: a press on a cart already in front requests the
      // refresh, and coming from another tab just opens it.
      if (isNavbarRemovalEnabled) handleCartPress(press)
      else if (tab.navigation.isFocused()) dispatch(MARKETPLACE_ACTIONS.setPendingWebviewRefresh(true))
    },
  })
}
