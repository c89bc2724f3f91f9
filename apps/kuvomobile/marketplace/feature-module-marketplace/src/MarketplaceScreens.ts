import { ProductDetail } from '@kuvo/feature-module-product'
import { FiltersScreen, SearchResultsScreen } from '@kuvo/feature-module-search'
import { IncentivesAwareness, LandingPage, LiveShoppingV2, SuggestionsForYou } from '@kuvo/feature-module-shop-front'
import { CategoriesScreen } from './screens/CategoriesScreen'
import { Products } from './screens/Products'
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
