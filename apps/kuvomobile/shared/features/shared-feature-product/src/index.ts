// The library's door: one `export { Name } from './Name'` for each thing that others may use.

export { getStoreLogoUrl } from './cards/getStoreLogoUrl'
export { ProductCard } from './cards/ProductCard'
export { StoreCard } from './cards/StoreCard'
export { CarouselWrapper } from './carousel/CarouselWrapper'
export { ProductCarousel } from './carousel/ProductCarousel'
export { StoreCarousel } from './carousel/StoreCarousel'
export { useAddProductFavorite, useRemoveProductFavorite } from './favorites/useProductFavorite'
export { FilterKey, INCENTIVE_TYPE, RECOMMENDATION_TYPE, STORE_LOGO_TYPE } from './vocabulary'
