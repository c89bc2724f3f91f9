/*
 * Collects full screens from the module's folders under the names by which navigators pick them.
 * Each property is a getter, and turning one into a plain property would read its import as soon
 * as the object is built.
 */
import { IncentivesAwareness } from './front/incentives/IncentivesAwareness'
import { LandingPage } from './front/landing/LandingPage'
import { LiveShoppingV2 } from './front/live/LiveShoppingV2'
import { SuggestionsForYou } from './front/SuggestionsForYou'
import { ProductDetail } from './product/detail/ProductDetail'
import { CategoriesScreen } from './screens/CategoriesScreen'
import { Products } from './screens/Products'
import { FiltersScreen } from './search/filters/screen/FiltersScreen'
import { SearchResultsScreen } from './search/SearchResultsScreen'
import { Cart } from './web-cart/Cart'

/** The shop's screens, for the journeys' own navigators. Each is evaluated when it is first opened. */
export const MarketplaceScreens = {
  get FiltersScreen() {
    return FiltersScreen
  },
  get ProductDetail() {
    return ProductDetail
  },
  get Products() {
    return Products
  },
  get SearchResultsScreen() {
    return SearchResultsScreen
  },
  get Cart() {
    return Cart
  },
  // The name differs from the import: this is the whole screen, while `Categories` of
  // `MarketplaceModuleComponents` is the component from `components/categories`.
  get Categories() {
    return CategoriesScreen
  },
  get IncentivesAwareness() {
    return IncentivesAwareness
  },
  get SuggestionsForYou() {
    return SuggestionsForYou
  },
  get LiveShoppingV2() {
    return LiveShoppingV2
  },
  get LandingPage() {
    return LandingPage
  },
}
