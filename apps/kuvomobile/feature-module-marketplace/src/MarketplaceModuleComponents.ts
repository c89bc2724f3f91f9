import { Categories } from './components/categories/Categories'
import { CategoryItem } from './components/categories/CategoryItem'
import { SearchSuggestionSkeleton } from './components/categories/SearchSuggestionSkeleton'

/** Parts of the shop that other features show. */
export const MarketplaceModuleComponents = {
  get Categories() {
    return Categories
  },
  get CategoryItem() {
    return CategoryItem
  },
  get SearchSuggestionSkeleton() {
    return SearchSuggestionSkeleton
  },
}
