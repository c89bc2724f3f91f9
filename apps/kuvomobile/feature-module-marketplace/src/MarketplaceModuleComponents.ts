/*
 * Gathers components from several folders of the module into one object, so that a user needs a
 * single import and no paths inside. The properties are getters: an import is read when its
 * property is asked for, not while the object is built, as plain properties would do for all of
 * them at once.
 */
import { Categories } from './components/categories/Categories'
import { CategoriesCarousel } from './components/categories/CategoriesCarousel'
import { CategoryItem } from './components/categories/CategoryItem'
import { SearchSuggestionSkeleton } from './components/categories/SearchSuggestionSkeleton'
import { ProductsRow } from './components/products/ProductsRow'
import { IncentivesManager } from './front/incentives/IncentivesManager'
import { CountdownTimer } from './front/season/CountdownTimer'
import { ProductCardSkeleton } from './product/card/ProductCardSkeleton'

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
