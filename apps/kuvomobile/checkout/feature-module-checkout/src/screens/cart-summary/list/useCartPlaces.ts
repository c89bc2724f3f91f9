import { handleMarketplaceHomeAction, MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { openInShop } from '@kuvo/shared-hooks'
import { FilterKey } from '@kuvo/shared-state'
import { CheckoutRoutes, FeatureMarketplaceRoutes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import type { CartItem, SellerGroup } from '../../../data/types'

/** Where the cart's rows lead in the shop. */
export function useCartPlaces() {
  const navigation = useKuvoNavigation()
  const { openFront } = MarketplaceModuleHooks.useShopPlaces()
  const { name: cart } = useKuvoRoute()
  // Clients' carts stand in a stack of their own, which can't lead back any more once it is closed.
  const journey = cart === CheckoutRoutes.FEATURE_MODULE_CHECKOUT_CART_SUMMARY ? navigation.getParent() : navigation
  return {
    openFront,
    // The shop closes a cart that lies over it: the way back opens it again.
    openProduct: ({ productId }: Pick<CartItem, 'productId'>) =>
      openInShop(navigation, FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL, {
        productId,
        onBack: () => journey?.navigate(cart),
      }),
    openSeller: ({ name }: Pick<SellerGroup['seller'], 'name'>) =>
      handleMarketplaceHomeAction(navigation, {
        type: 'PRODUCT_SEARCH',
        criteria: { filters: [{ key: FilterKey.SELLER_NAME, value: name }] },
      }),
  }
}
