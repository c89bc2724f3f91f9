import { EducationalBanner } from './educational/EducationalBanner'
import { Home } from './home/Home'
import { BalanceScreen } from './marketplace/BalanceScreen'
import { Categories } from './marketplace/Categories'
import { Filters } from './marketplace/Filters'
import { SearchAndResults } from './marketplace/SearchAndResults'
import { SuggestionsForYou } from './marketplace/SuggestionsForYou'
import { Onboarding } from './onboarding/Onboarding'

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
