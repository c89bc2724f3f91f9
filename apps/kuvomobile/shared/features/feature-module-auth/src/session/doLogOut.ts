import { removeSessionHeaders } from '@kuvo/data-access-default-headers'
import { forgetOpenIntentions, getGqlClientInstance } from '@kuvo/data-access-graphql'
import { SprigProvider } from '@kuvo/data-access-surveys'
import type { QueryClient } from '@tanstack/react-query'
import { authActions } from '../state/authStore'
import { reported } from '../storage/reported'
import type { AppDispatch } from '../types'
import { clearPersonalStorage } from './clearPersonalStorage'
import { getAuthConfiguration, getLogoutClearings } from './configureAuth'
import { clearCookies } from './cookies'
import { forgetTokens } from './forgetTokens'
import { readFlagsFor } from './readFlagsFor'
import { changeSession } from './session'

type LogOutOptions = { queryClient?: QueryClient; isIntentional?: boolean }

let clearing: Promise<unknown> = Promise.resolve()

/** A login that follows a logout at once waits, so that its own traces aren't cleared. */
export const logoutCleared = () => clearing

/** Ends the session, whoever asks for it: the next person who uses the phone meets nothing of this one. */
export const doLogOut =
  ({ queryClient, isIntentional = false }: LogOutOptions = {}) =>
  (dispatch: AppDispatch) => {
    changeSession()
    removeSessionHeaders()
    void readFlagsFor(undefined)
    dispatch(authActions.loggedOut({ isIntentional }))

    // Each step stands for itself: a failing one is reported and stops no other.
    const steps = [
      () => queryClient?.clear(),
      () => getAuthConfiguration().queryClient?.clear(),
      () => getGqlClientInstance().clearStore(),
      () => SprigProvider().userLogout(),
      forgetTokens,
      forgetOpenIntentions,
      clearPersonalStorage,
      clearCookies,
      ...getLogoutClearings(),
    ]
    clearing = Promise.all(steps.map((step) => reported(undefined, async () => void (await step()))))
    return clearing.then(() => undefined)
  }
