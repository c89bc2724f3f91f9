/*
 * Fills the page of a cancelled credit line by giving ClosedLine its state and one action, which
 * records the choice in analytics and then opens the marketplace search with no filters and a
 * clean state.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { ClosedLine } from './ClosedLine'

const { FEATURE_MODULE_MARKETPLACE_MAIN, FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS } = FeatureMarketplaceRoutes

export function Canceled() {
  const navigation = useKuvoNavigation()
  const goShopping = () => {
    ampli.selectBuyWithPse()
    navigation.navigate(FEATURE_MODULE_MARKETPLACE_MAIN, {
      screen: FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS,
      params: { filters: [], shouldCleanState: true },
    })
  }
  return <ClosedLine state="canceled" onPress={goShopping} />
}
