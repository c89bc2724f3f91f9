import { getDefaultAuthToken } from '@kuvo/data-access-default-headers'
import { HTTP_HEADERS, HttpClient, isOwnService } from '@kuvo/data-access-request-client'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { getErrorMessage } from '@kuvo/utils'
import type { AxiosError } from 'axios'
import { logException } from '../events/log'
import { isTokenExchange } from '../session/getKuvoToken'
import { loginWithExistingSession } from '../session/loginWithExistingSession'
import { currentSession } from '../session/session'
import type { AppDispatch } from '../types'
import { endSession } from './endSession'

type Options = { dispatch: AppDispatch; appVersionUser: string; clientId: string }

const SOURCE = 'Refreshing HTTP instance token'

let uninstall = () => {}

/** Renews the session when a REST request is refused as unauthorised, and sends the request once more. */
export async function refreshHttpInstanceToken(options: Options) {
  uninstall()
  const client = HttpClient.getInstance()
  const plainClient = client.create()
  const sent = new WeakMap<object, { token: string; session: number }>()

  const requests = client.interceptors.request.use((config) => {
    sent.set(config, { token: getDefaultAuthToken(), session: currentSession() })
    return config
  })
  const answers = client.interceptors.response.use(undefined, async (error: AxiosError) => {
    const { config, response } = error
    const { token = '', session } = (config && sent.get(config)) ?? {}
    const isExpired = response?.status === 401 && isOwnService(config?.url ?? '') && !isTokenExchange(config?.url)
    // Somebody else may be logged in by now: what the last person asked for must not happen in their name.
    if (!config || !token || !isExpired || session !== currentSession()) throw error

    if (token === getDefaultAuthToken()) await refreshAuthLogic(options)
    if (session !== currentSession()) throw error
    config.headers.delete(HTTP_HEADERS.AUTHORIZATION)
    return plainClient.request(config)
  })

  uninstall = () => {
    client.interceptors.request.eject(requests)
    client.interceptors.response.eject(answers)
  }
}

let pending: Promise<void> | undefined

/** One renewal for all requests that are refused meanwhile. */
function refreshAuthLogic(options: Options) {
  pending ??= renew(options).finally(() => {
    pending = undefined
  })
  return pending
}

async function renew({ dispatch, appVersionUser, clientId }: Options) {
  const session = currentSession()
  const { error, description } = await loginWithExistingSession({ dispatch })
  if (!error) return
  // No connection or a failing server: the request fails, the session stays.
  if (error === true) throw new Error(description)

  const lastLoginDate = await AppStorage.getItem(StorageKeys.LAST_LOGIN_DATE).catch(() => null)
  if (session === currentSession()) {
    void logException(new Error(`${SOURCE} failed`), `${SOURCE} failed ${appVersionUser}, ${clientId}`)
    endSession(dispatch, { description: getErrorMessage(error), source: SOURCE, lastLoginDate })
  }
  throw error
}
