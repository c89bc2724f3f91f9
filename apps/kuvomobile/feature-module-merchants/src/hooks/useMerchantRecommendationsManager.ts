import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientRecommendationsManager } from '@kuvo/shared-hooks'
import { FeatureMarketplaceRoutes } from '@kuvo/util-navigation'

/** Which recommendations a merchant's page shows: its switch says so. */
export function useMerchantRecommendationsManager() {
  const { recommendations } = useClientRecommendationsManager({
    screenName: FeatureMarketplaceRoutes.FEATURE_MODULE_MERCHANT_PROFILE,
    toggleName: SHOP_FEATURE_TOGGLES.MERCHANT_PROFILE_V3_RELEASE,
  })
  return { recommendations: recommendations ?? [], hasRecommendations: Boolean(recommendations?.length) }
}
