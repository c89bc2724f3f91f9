/*
 * Collects the guest's screens behind getters, so a screen's import is read when its property is
 * asked for and not while this object is built.
 */
import { Home } from './home/Home'
import { HomeCF } from './home/HomeCF'
import { Onboarding } from './onboarding/Onboarding'
import { Categories } from './shop/Categories'
import { SuggestionsForYou } from './shop/SuggestionsForYou'

/** Each is evaluated when it is first opened. */
export const GuestScreens = {
  get Home() {
    return Home
  },
  get HomeCF() {
    return HomeCF
  },
  get Onboarding() {
    return Onboarding
  },
  get Categories() {
    return Categories
  },
  get SuggestionsForYou() {
    return SuggestionsForYou
  },
}
