import { Categories, Filters, SearchAndResults, SuggestionsForYou } from '@kuvo/feature-module-client-shop'
import { EducationalBanner } from '@kuvo/feature-module-credit-explainers'
import { BalanceScreen } from './credits/BalanceScreen'
import { Home } from './home/Home'
import { Onboarding } from './Onboarding'

/** The journey's own screens. Each is evaluated when it is first opened. */
export const AuthenticatedScreens = {
  get Home() {
    return Home
  },
  get EducationalBanner() {
    return EducationalBanner
  },
  get Onboarding() {
    return Onboarding
  },
  get SearchAndResults() {
    return SearchAndResults
  },
  get Filters() {
    return Filters
  },
  get Categories() {
    return Categories
  },
  get BalanceScreen() {
    return BalanceScreen
  },
  get SuggestionsForYou() {
    return SuggestionsForYou
  },
}
