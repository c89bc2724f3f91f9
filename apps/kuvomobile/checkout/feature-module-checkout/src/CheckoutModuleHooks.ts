import { MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { useIncentivesTemplateBuild, useIncentivesTemplateRender } from '@kuvo/shared-feature-benefits'
import { useFetchInitialCartInfo } from '@kuvo/shared-hooks'
import { useAddressForm } from './hooks/addresses/useAddressForm'
import { useAddShippingAddress } from './hooks/addresses/useAddShippingAddress'
import { useDeleteShippingAddress } from './hooks/addresses/useDeleteShippingAddress'
import { useFetchShippingAddresses } from './hooks/addresses/useFetchShippingAddresses'
import { useUpdateShippingAddress } from './hooks/addresses/useUpdateShippingAddress'
import { useCartSummary } from './hooks/cart/useCartSummary'
import { useCheckoutCart } from './hooks/cart/useCheckoutCart'
import { useFetchCartSummary } from './hooks/cart/useFetchCartSummary'
import { useItemsExceededMaxQuantity } from './hooks/cart/useItemsExceededMaxQuantity'
import { useRemoveCartItem } from './hooks/cart/useRemoveCartItem'
import { useUpdateCartItemQuantity } from './hooks/cart/useUpdateCartItemQuantity'
import { useUpdateCartItems } from './hooks/cart/useUpdateCartItems'
import { useUpdatePackageShippingOption } from './hooks/cart/useUpdatePackageShippingOption'
import { useCloneGuestCartV2 } from './hooks/guests/useCloneGuestCartV2'
import { useCreateCartFromGuest } from './hooks/guests/useCreateCartFromGuest'
import { useClientRecommendationsManager } from './hooks/recommendations/useClientRecommendationsManager'
import { useFetchProductRecommendations } from './hooks/recommendations/useFetchProductRecommendations'
import { useRecommendationsAmpliEvents } from './hooks/recommendations/useRecommendationsAmpliEvents'
import { usePurchaseSummary } from './screens/purchase-summary/usePurchaseSummary'

export { useCartContentList } from './screens/cart-summary/legacy/useCartContentList'

export const CheckoutModuleHooks = {
  useAddressForm,
  useAddShippingAddress,
  useCheckoutCart,
  useClientRecommendationsManager,
  useFetchCartSummary,
  useFetchInitialCartInfo,
  useFetchProductRecommendations,
  useFetchShippingAddresses,
  useItemsExceededMaxQuantity,
  useRecommendationsAmpliEvents,
  useRemoveCartItem,
  useUpdateCartItemQuantity,
  useUpdateCartItems,
  useDeleteShippingAddress,
  useUpdatePackageShippingOption,
  useUpdateShippingAddress,
  useCartSummary,
  useCloneGuestCartV2,
  useCreateCartFromGuest,
  usePurchaseSummary,
  useIncentivesTemplateBuild,
  useIncentivesTemplateRender,
  get useFetchIncentives() {
    return MarketplaceModuleHooks.useFetchIncentives
  },
  // The shop's login is the cart's, too; it runs for the whole app.
  get useVtexLogin() {
    return MarketplaceModuleHooks.useVtexLogin
  },
  get useJwtDecoder() {
    return MarketplaceModuleHooks.useJwtDecoder
  },
  get useRetryBackoff() {
    return MarketplaceModuleHooks.useRetryBackoff
  },
}
