import { identityVerificationStore } from '@kuvo/feature-identity-verification'
import { depositsStore } from '@kuvo/feature-module-account-information'
import { authStore, resetOnLogout } from '@kuvo/feature-module-auth'
import { checkoutStore } from '@kuvo/feature-module-checkout'
import { favoritesStore } from '@kuvo/feature-module-favorites'
import { lendingStore } from '@kuvo/feature-module-lending'
import { incentivesStore, marketplaceStore, searchAndFiltersStore } from '@kuvo/feature-module-marketplace'
import { geolocationStore } from '@kuvo/feature-module-merchants'
import { emailVerificationStore } from '@kuvo/shared-email-verification-state'
import { combineReducers, configureStore, type Middleware } from '@reduxjs/toolkit'
import { mainStore } from './state/mainStore'

const reducer = combineReducers({
  auth: authStore,
  deposits: depositsStore,
  main: mainStore,
  checkout: checkoutStore,
  identityVerification: identityVerificationStore,
  favorites: favoritesStore,
  emailVerification: emailVerificationStore,
  searchAndFilters: searchAndFiltersStore,
  geolocation: geolocationStore,
  lending: lendingStore,
  marketplace: marketplaceStore,
  incentives: incentivesStore,
})

/** The one store of the app. */
export const createAppStore = (recorder: Middleware) =>
  configureStore({ reducer: resetOnLogout(reducer), middleware: (own) => own().concat(recorder) })

export type AppStore = ReturnType<typeof createAppStore>
export type RootState = ReturnType<AppStore['getState']>
