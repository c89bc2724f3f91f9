import { Categories } from './components/categories/Categories'
import { CategoriesCarousel } from './components/categories/CategoriesCarousel'
import { CategoryItem } from './components/categories/CategoryItem'
import { SearchSuggestionSkeleton } from './components/categories/SearchSuggestionSkeleton'
import { ProductsRow } from './components/products/ProductsRow'
import { CountdownTimer } from './front/season/CountdownTimer'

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
  get ProductsRow() {
    return ProductsRow
  },
  get SearchSuggestionSkeleton() {
    return SearchSuggestionSkeleton
  },
}
