import { FeaturePurchaseRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { usePurchasesAmpliEvents } from './events'
import type { Purchase } from './types'

/** Opens all that is known of a purchase. */
export function useOpenPurchase() {
  const navigation = useKuvoNavigation()
  const { AMPLI_SELECT_PURCHASE_DETAIL } = usePurchasesAmpliEvents()
  return (purchase: Purchase) => {
    AMPLI_SELECT_PURCHASE_DETAIL({ purchaseInfo: purchase })
    const { applicationId } = purchase
    navigation.navigate(FeaturePurchaseRoutes.FEATURE_MODULE_PURCHASE_DETAIL, { applicationId })
  }
}
