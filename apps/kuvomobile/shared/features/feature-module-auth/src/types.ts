import type { AuthState, MainState } from '@kuvo/shared-state'
import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'

/** What this library reads of the app store. */
export type AppState = { auth: AuthState; main: MainState }

/** The app store's dispatch. */
export type AppDispatch = ThunkDispatch<AppState, unknown, UnknownAction>
