import type { Reducer, UnknownAction } from '@reduxjs/toolkit'
import { authActions } from './authStore'

/** Slices that hold nothing of a person; `auth` and `checkout` reset themselves. */
const KEPT = ['auth', 'main', 'checkout']

/** Wraps the app's reducer: a logout puts every slice back to its start, those of later features too. */
export const resetOnLogout =
  <State extends object, Preloaded>(reducer: Reducer<State, UnknownAction, Preloaded>, kept = KEPT) =>
  (state: State | Preloaded | undefined, action: UnknownAction): State => {
    if (!state || !authActions.loggedOut.match(action)) return reducer(state, action)
    const remaining = Object.fromEntries(Object.entries(state).filter(([slice]) => kept.includes(slice)))
    return reducer(remaining as State, action)
  }
