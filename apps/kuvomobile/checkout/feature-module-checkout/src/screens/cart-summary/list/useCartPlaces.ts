import { MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { handleMarketplaceHomeAction } from '@kuvo/feature-module-shop-front'
import { useVisitShop } from '@kuvo/shared-hooks'
import { FilterKey } from '@kuvo/shared-state'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { CartItem, SellerGroup } from '../../../data/types'

/** Where the cart's rows lead in the shop. */
export function useCartPlaces() {
  const navigation = useKuvoNavigation()
  const { openFront } = MarketplaceModuleHooks.useShopPlaces()
  const visitShop = useVisitShop()
  return {
    openFront,
    openProduct: ({ productId }: Pick<CartItem, 'productId'>) =>
      visitShop(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL, { productId }),
    openSeller: ({ name }: Pick<SellerGroup['seller'], 'name'>) =>
      handleMarketplaceHomeAction(navigation, {
        type: 'PRODUCT_SEARCH',
        criteria: { filters: [{ key: FilterKey.SELLER_NAME, value: name }] },
      }),
  }
}
