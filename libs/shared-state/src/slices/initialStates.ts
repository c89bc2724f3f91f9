import { auth } from './auth'
import { deposits } from './deposits'
import { identityVerification } from './identityVerification'
import { incentives } from './incentives'
import { lending } from './lending'
import { main } from './main'
import { marketplace } from './marketplace'
import { searchAndFilters } from './searchAndFilters'

interface CheckoutState {
  checkoutIntentId?: string
  isPersisted: boolean
}

interface GeolocationState {
  latitude?: number
  longitude?: number
  isGeoLoading: boolean
  geoPermissionsDenied: boolean
}

const checkout: CheckoutState = { checkoutIntentId: undefined, isPersisted: false }
const geolocation: GeolocationState = {
  latitude: undefined,
  longitude: undefined,
  isGeoLoading: false,
  geoPermissionsDenied: false,
}

/**
 * What each slice starts with, by its key in the store. The e-mail verification brings its own.
 * A slice whose owner isn't there yet is mounted with nothing but this.
 */
export const initialStates = {
  auth,
  deposits,
  main,
  checkout,
  identityVerification,
  favorites: { shownFavoritesHints: false },
  searchAndFilters,
  geolocation,
  lending,
  marketplace,
  incentives,
}

export type SharedState = typeof initialStates & {
  emailVerification: { referenceId?: string; status?: string }
}
