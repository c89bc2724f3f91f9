import { addShippingAddress, getShippingAddresses, updateShippingAddress } from './data/addresses'
import { getCartSummary, getIncentives, removeCartItem, updateCartItemQuantity } from './data/cart'
import { getProductRecommendations } from './data/products'

export const CheckoutModuleAdapters = {
  getShippingAddresses,
  getCartSummary,
  getIncentives,
  getProductRecommendations,
  removeCartItem,
  updateCartItemQuantity,
  addShippingAddress,
  updateShippingAddress,
}
