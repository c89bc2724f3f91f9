/*
 * Renders the line for loans that were all canceled; a press leads to the marketplace's
 * suggestions.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { ClosedLine } from './ClosedLine'

const { FEATURE_MODULE_MARKETPLACE_MAIN, FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU } = FeatureMarketplaceRoutes

export function AllLoansCanceled() {
  const navigation = useKuvoNavigation()
  const goShopping = () => {
    ampli.selectGoShop()
    // The suggestions are nested in the marketplace's own navigator, hence the inner `screen`.
    navigation.navigate(FEATURE_MODULE_MARKETPLACE_MAIN, { screen: FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU })
  }
  return <ClosedLine state="all-loans-canceled" onPress={goShopping} />
}
