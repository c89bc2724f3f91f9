import { openInShop } from '@kuvo/shared-hooks'
import { FeatureMarketplaceRoutes, PurchasesRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'

const { FEATURE_MODULE_PURCHASES_MAIN } = PurchasesRoutesNavigator

/** Opens a merchant's page in the shop. Its way back leads to the screen of the purchases that is named. */
export function useOpenMerchant() {
  const navigation = useKuvoNavigation()
  return (merchant: object, screen: string, params?: object) => {
    // The shop may take the place of the purchases' own stack, which then can't lead back any more.
    const journey = navigation.getParent() ?? navigation
    const onBack = () => journey.navigate(FEATURE_MODULE_PURCHASES_MAIN, { screen, params, initial: false })
    openInShop(navigation, FeatureMarketplaceRoutes.FEATURE_MODULE_MERCHANT_PROFILE, { ...merchant, onBack })
  }
}
