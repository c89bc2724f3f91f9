import { handleMarketplaceHomeAction, MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { FilterKey } from '@kuvo/shared-state'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import type { CartItem, SellerGroup } from '../../../data/types'

/** Where the cart's rows lead in the shop. */
export function useCartPlaces() {
  const navigation = useKuvoNavigation()
  const { openFront, openProduct } = MarketplaceModuleHooks.useShopPlaces()
  return {
    openFront,
    openProduct: ({ productId }: Pick<CartItem, 'productId'>) => openProduct(productId),
    openSeller: ({ name }: Pick<SellerGroup['seller'], 'name'>) =>
      handleMarketplaceHomeAction(navigation, {
        type: 'PRODUCT_SEARCH',
        criteria: { filters: [{ key: FilterKey.SELLER_NAME, value: name }] },
      }),
  }
}
