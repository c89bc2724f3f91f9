import { useEnter } from '@kuvo/shared-state'
import { FeatureMarketplaceRoutes as Routes } from '@kuvo/util-navigation'

/**
 * For what a guest needs an account for: leads to the start screen, where one logs in or signs up, and from there back
 * to the product or the merchant.
 */
export function useEnterFromShop() {
  const { enter } = useEnter()
  return (back: { productId: string } | { merchantSlug: string }) => {
    const { FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL, FEATURE_MODULE_MERCHANT_PROFILE } = Routes
    const screen = 'productId' in back ? FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL : FEATURE_MODULE_MERCHANT_PROFILE
    enter({ screen: Routes.FEATURE_MODULE_MARKETPLACE_MAIN, params: { screen, params: back } })
  }
}
