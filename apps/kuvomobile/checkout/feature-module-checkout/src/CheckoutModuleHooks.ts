import { useFetchInitialCartInfo } from '@kuvo/shared-hooks'
import { useAddressForm } from './hooks/addresses/useAddressForm'
import { useAddShippingAddress } from './hooks/addresses/useAddShippingAddress'
import { useDeleteShippingAddress } from './hooks/addresses/useDeleteShippingAddress'
import { useFetchShippingAddresses } from './hooks/addresses/useFetchShippingAddresses'
import { useUpdateShippingAddress } from './hooks/addresses/useUpdateShippingAddress'
import { useCheckoutCart } from './hooks/cart/useCheckoutCart'
import { useFetchCartSummary } from './hooks/cart/useFetchCartSummary'
import { useRemoveCartItem } from './hooks/cart/useRemoveCartItem'
import { useUpdateCartItemQuantity } from './hooks/cart/useUpdateCartItemQuantity'
import { useUpdateCartItems } from './hooks/cart/useUpdateCartItems'
import { useUpdatePackageShippingOption } from './hooks/cart/useUpdatePackageShippingOption'

export const CheckoutModuleHooks = {
  useAddressForm,
  useAddShippingAddress,
  useCheckoutCart,
  useFetchCartSummary,
  useFetchInitialCartInfo,
  useFetchShippingAddresses,
  useRemoveCartItem,
  useUpdateCartItemQuantity,
  useUpdateCartItems,
  useDeleteShippingAddress,
  useUpdatePackageShippingOption,
  useUpdateShippingAddress,
}
