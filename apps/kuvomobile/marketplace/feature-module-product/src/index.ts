export { ProductCardSkeleton } from './card/ProductCardSkeleton'
export type { Picked, Variation } from './choices/choicesOf'
export {
  REMOVE_FAVORITE_MUTATION,
  SAVE_FAVORITE_MUTATION,
  UPDATE_MARKETING_PREFERENCES_MUTATION,
} from './data/mutations'
export { GET_PRODUCT_DETAIL_QUERY, getProductDetail } from './data/productDetail'
export { ProductDetail } from './detail/ProductDetail'
export { useTabsAway } from './detail/useTabsAway'
export { useTellsWhatIsInCart } from './quick-add/addToCartToast'
export { type QuickAddProduct, useProductDetailsModalContext } from './quick-add/ProductDetailsModalContext'
export { ProductDetailsModalProvider } from './quick-add/ProductDetailsModalProvider'
export { hasOnlyOneSellerFilter } from './shipping/hasOnlyOneSellerFilter'
export { useFreeShippingData } from './shipping/useFreeShippingData'
