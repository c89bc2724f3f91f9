import { getGqlClientInstance } from '@kuvo/data-access-graphql'
import { deleteTemporaryFiles } from '@kuvo/shared-hooks'
import type { QueryClient } from '@tanstack/react-query'
import { authActions } from '../state/authStore'
import type { AppDispatch } from '../types'
import { clear } from './clearing'
import { clearPersonalStorage } from './clearPersonalStorage'
import { getAuthConfiguration, getLogoutClearings } from './configureAuth'
import { clearCookies } from './cookies'
import { leaveSession } from './leaveSession'

/** At once: the client's own `clearStore` comes a moment later, and would break off what the next screen has asked. */
function forgetAnswers() {
  const client = getGqlClientInstance()
  client.stop()
  return client.cache.reset()
}

type LogOutOptions = { queryClient?: QueryClient; isIntentional?: boolean }

/** Ends the session, whoever asks for it: the next person who uses the phone meets nothing of this one. */
export const doLogOut =
  ({ queryClient, isIntentional = false }: LogOutOptions = {}) =>
  async (dispatch: AppDispatch) => {
    const left = leaveSession()
    dispatch(authActions.loggedOut({ isIntentional }))
    const cleared = clear([
      () => queryClient?.clear(),
      () => getAuthConfiguration().queryClient?.clear(),
      forgetAnswers,
      clearPersonalStorage,
      deleteTemporaryFiles,
      clearCookies,
      ...getLogoutClearings(),
    ])
    await Promise.all([left, cleared])
  }
