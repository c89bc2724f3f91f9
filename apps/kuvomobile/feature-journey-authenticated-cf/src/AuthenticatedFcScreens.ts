import { Categories, Filters, SearchAndResults, SuggestionsForYou } from '@kuvo/feature-module-client-shop'
import { EducationalBanner } from '@kuvo/feature-module-credit-explainers'
import { DepositsAccount } from '@kuvo/feature-module-deposits-account'
import { Credits } from './Credits'
import { Home } from './home/Home'
import { QrScanner } from './home/qrPayment'
import { LegalTermsCF, LegalTermsCFHome, LegalTermsSAS } from './legal/LegalTerms'
import { Onboarding } from './Onboarding'
import { Profile, SettingsCF } from './profile/Profile'

/** The journey's own screens. Each is evaluated when it is first opened. */
export const AuthenticatedFcScreens = {
  get HomeScreen() {
    return Home
  },
  get DepositsAccount() {
    return DepositsAccount
  },
  get CreditsScreen() {
    return Credits
  },
  get Onboarding() {
    return Onboarding
  },
  get EducationalBanner() {
    return EducationalBanner
  },
  get ProfileMain() {
    return Profile
  },
  get SettingsCF() {
    return SettingsCF
  },
  get LegalTermsCFHome() {
    return LegalTermsCFHome
  },
  get LegalTermsCF() {
    return LegalTermsCF
  },
  get LegalTermsSAS() {
    return LegalTermsSAS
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
  get SuggestionsForYou() {
    return SuggestionsForYou
  },
  get QrScanner() {
    return QrScanner
  },
}
