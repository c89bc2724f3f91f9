import { ProductCardSkeleton } from '@kuvo/feature-module-product'
import { Categories, SearchSuggestionSkeleton } from '@kuvo/feature-module-search'
import {
  CategoriesCarousel,
  CategoryItem,
  CountdownTimer,
  IncentivesManager,
  ProductsRow,
} from '@kuvo/feature-module-shop-front'

/** Parts of the shop that other features show. */
export const MarketplaceModuleComponents = {
  get Categories() {
    return Categories
  },
  get CategoriesCarousel() {
    return CategoriesCarousel
  },
  get CategoryItem() {
    return CategoryItem
  },
  get CountdownTimer() {
    return CountdownTimer
  },
  get IncentivesManager() {
    return IncentivesManager
  },
  get ProductCardSkeleton() {
    return ProductCardSkeleton
  },
  get ProductsRow() {
    return ProductsRow
  },
  get SearchSuggestionSkeleton() {
    return SearchSuggestionSkeleton
  },
}
