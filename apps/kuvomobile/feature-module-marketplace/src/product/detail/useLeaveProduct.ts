import { FeatureMarketplaceRoutes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'

/** Back to where the product was chosen, or to the shop for whoever came by a link. */
export function useLeaveProduct() {
  const navigation = useKuvoNavigation()
  const { path } = useKuvoRoute()
  return () => {
    const isFirst = navigation.getState().index === 0
    if (isFirst && (path || !navigation.canGoBack())) {
      return navigation.replace(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU)
    }
    navigation.goBack()
  }
}
