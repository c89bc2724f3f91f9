import {
  QUICK_PAY_GO_TO_MERCHANT_PROFILE,
  QUICK_PAY_GO_TO_PURCHASE_SUMMARY,
  QUICK_PAY_RESET_TO_HOME,
} from '@kuvo/shared-feature-orchestrator-flow'
import { useEventListener } from '@kuvo/util-event-bus'
import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureMarketplaceRoutes,
  FeaturePurchaseRoutes,
  toTarget,
  useGoHome,
  useKuvoNavigation,
  wayTo,
} from '@kuvo/util-navigation'
import { useResetTo } from './useResetTo'

const { FEATURE_MODULE_MARKETPLACE_MAIN, FEATURE_MODULE_MERCHANT_PROFILE, FEATURE_JOURNEY_AUTHENTICATED_CART } =
  FeatureMarketplaceRoutes

/** Leads out of the journey wherever a step asks to go. */
export function useQuickPayCallbacks() {
  const navigation = useKuvoNavigation()
  const goHome = useGoHome()
  const resetTo = useResetTo()

  function goToPurchaseSummary(applicationId: string) {
    const state = navigation.getState()
    const home = wayTo(FeatureJourneyAuthenticatedCfRoutes.HOME, state) ?? state.routeNames.slice(0, 1)
    const purchase = [FeaturePurchaseRoutes.FEATURE_MODULE_PURCHASE_DETAIL]
    // The way back leads home, never into a payment that is over.
    navigation.reset({ index: 1, routes: [toTarget(home), toTarget(purchase, { applicationId, fromCheckout: true })] })
  }

  const goToMerchantProfile = (merchantSlug: string, storeName?: string) =>
    resetTo([FEATURE_MODULE_MARKETPLACE_MAIN], [FEATURE_MODULE_MERCHANT_PROFILE], { merchantSlug, storeName })

  useEventListener(QUICK_PAY_GO_TO_PURCHASE_SUMMARY, (payload) =>
    goToPurchaseSummary((payload as { applicationId: string }).applicationId),
  )
  useEventListener(QUICK_PAY_GO_TO_MERCHANT_PROFILE, (payload) => {
    const { merchantSlug, storeName } = payload as { merchantSlug: string; storeName?: string }
    goToMerchantProfile(merchantSlug, storeName)
  })
  useEventListener(QUICK_PAY_RESET_TO_HOME, (payload) => {
    const screen = (payload as { screen?: string } | undefined)?.screen
    // The cart stands in for the checkout where that has no screen of its own.
    if (screen) resetTo([screen, FEATURE_JOURNEY_AUTHENTICATED_CART])
    else goHome()
  })

  return { goToPurchaseSummary, goToMerchantProfile }
}
