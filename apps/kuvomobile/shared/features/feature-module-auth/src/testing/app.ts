/*
 * Builds a small app for tests from the real auth reducer, logout wrapper and GraphQL links, with
 * helpers to make tokens, log somebody in and start over. Store, client and phone slots are shared
 * by the tests of a file, so `startAfresh` has to clear them in between.
 */
import { setDefaultHttpHeaders } from '@kuvo/data-access-default-headers'
import { GqlClientProvider, initGqlClient } from '@kuvo/data-access-graphql'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { initialStates } from '@kuvo/shared-state'
import { Envs } from '@kuvo/util-environment'
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { doLogOut } from '../session/doLogOut'
import { changeSession } from '../session/session'
import { authActions, authStore } from '../state/authStore'
import { resetOnLogout } from '../state/resetOnLogout'
import { STORAGE_KEYS } from '../storage/authStorage'
import { refreshGqlInstanceToken } from '../tokens/refreshGqlInstanceToken'
import { TokenHeadersLinkMiddleware } from '../tokens/TokenHeadersLinkMiddleware'
import type { AppDispatch } from '../types'
import { phone } from './memorySecureStore'

AppStorage.setProvider('ASYNC_STORAGE')

/** The app's root in small: the store, the GraphQL client and what connects them. */
export const store = configureStore({
  reducer: resetOnLogout(
    combineReducers({
      auth: authStore,
      main: (state = initialStates.main) => state,
      // Stands for a feature slice that `resetOnLogout` doesn't keep: after a debt of 50, a logout
      // brings it back to 0.
      lending: (state: { debt: number } = { debt: 0 }, action: { type: string; debt?: number }) =>
        action.type === 'lending/set' ? { debt: action.debt ?? 0 } : state,
    }),
  ),
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
})
export const dispatch: AppDispatch = store.dispatch

export const gqlClient = initGqlClient({
  provider: GqlClientProvider.STANDARD,
  serverUri: Envs.BFF_GQL_URI,
  links: [TokenHeadersLinkMiddleware(dispatch), refreshGqlInstanceToken(dispatch)],
})

const tokens = new Map<string, string>()

/** A token that expires so many seconds from its first mention. `name` tells tokens apart. */
export function token(name: string, seconds = 3600) {
  const claims = { sub: 'ana', name, exp: Math.floor(Date.now() / 1000) + seconds }
  // The same name and lifetime give the same string even when the clock has moved on, so tests can
  // compare tokens; `token('kuvo')` and `token('kuvo', 60)` differ.
  const key = `${name} ${seconds}`
  const made = tokens.get(key) ?? `h.${btoa(JSON.stringify(claims)).replace(/=+$/, '')}.s`
  tokens.set(key, made)
  return made
}

/**
 * An empty slot gives `null`, as the text 'null' is parsed in its place.
 */
export const storedTokens = () => JSON.parse(phone.slots.get(STORAGE_KEYS.AUTH_TOKENS_SESSION) ?? 'null')

/**
 * Gives each login its own refresh token, by which `replaceSessionTokens` tells one login's tokens
 * from another's.
 */
let logins = 0

/** Somebody is logged in, with these tokens. */
export async function signIn({
  kuvoToken = token('kuvo'),
  accessToken = token('access'),
  refreshToken = `refresh of login ${++logins}`,
} = {}) {
  // Begins a new session first, as a real login does, so that work still under way for the
  // previous one no longer counts as current.
  changeSession()
  phone.slots.set(STORAGE_KEYS.AUTH_TOKENS_SESSION, JSON.stringify({ accessToken, refreshToken }))
  await AppStorage.setItem(StorageKeys.USER_IS_LOGGED_IN, 'true')
  setDefaultHttpHeaders(kuvoToken)
  store.dispatch(authActions.setUserData({ id: 'ana' }))
  store.dispatch(authActions.setLoggedIn(true))
}

export async function startAfresh() {
  // Logs out while the storage is still filled, and only then empties it.
  await store.dispatch(doLogOut())
  await AppStorage.clear()
  Object.assign(phone, { prompts: 0, prompt: async () => {} })
  phone.slots.clear()
}
