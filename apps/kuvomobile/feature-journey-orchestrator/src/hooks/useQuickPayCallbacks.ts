import {
  QUICK_PAY_GO_TO_MERCHANT_PROFILE,
  QUICK_PAY_GO_TO_PURCHASE_SUMMARY,
  QUICK_PAY_RESET_TO_HOME,
} from '@kuvo/shared-feature-orchestrator-flow'
import { useEventListener } from '@kuvo/util-event-bus'
import {
  FeatureMarketplaceRoutes,
  FeatureProfileRoutes,
  FeaturePurchaseRoutes,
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
    const { FEATURE_MODULE_PURCHASE_DETAIL } = FeaturePurchaseRoutes
    // Where a purchase has no page of its own, the list of all has to do.
    const page = wayTo(FEATURE_MODULE_PURCHASE_DETAIL, navigation.getState())
      ? FEATURE_MODULE_PURCHASE_DETAIL
      : FeatureProfileRoutes.FEATURE_MODULE_PURCHASES
    navigation.navigate(page, { applicationId, fromCheckout: true })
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
