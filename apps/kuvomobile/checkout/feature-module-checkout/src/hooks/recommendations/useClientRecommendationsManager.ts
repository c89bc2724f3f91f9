import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientRecommendationsManager as useManager } from '@kuvo/shared-hooks'

/** Which carousels one of the cart's screens shows; the cart has a configuration of its own. */
export function useClientRecommendationsManager({ screenName }: { screenName: string }) {
  const { isLoading, recommendations } = useManager({
    screenName,
    toggleName: SHOP_FEATURE_TOGGLES.ENABLE_HEADLESS_CHECKOUT,
  })
  return { isLoading, recommendations }
}
