import { getDefaultAuthToken, setDefaultHttpHeaders } from '@kuvo/data-access-default-headers'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import type { UserRole } from '@kuvo/shared-state'
import { getErrorMessage } from '@kuvo/utils'
import { BiometricError } from '../biometrics/BiometricError'
import { openBiometricTokens } from '../biometrics/openBiometricTokens'
import { AUTH_EVENTS } from '../events/AUTH_EVENTS'
import { logEvent } from '../events/log'
import type { AppDispatch } from '../types'
import { getKuvoToken } from './getKuvoToken'
import { refreshSession } from './refreshSession'
import { SessionRefused } from './SessionRefused'
import { currentSession } from './session'

export type RefreshOptions = { dispatch: AppDispatch; withBiometrics?: boolean }

export type KuvoTokenRefreshResult =
  | { error?: undefined; kuvoToken: string; accessToken: string; userId: string; role: UserRole }
  | { error: Error; description: string; lastLoginDate: string | null }

const RETRIES = { maxRetries: 3, timeout: 10_000, waitTime: 1_000 }

const JUST_MS = 60_000
let latest = { token: '', at: 0 }

/** A new token may seem to be expiring, when the phone's clock is wrong: renewing it again would not help. */
export const wasJustRenewed = (token: string) => token === latest.token && Date.now() - latest.at < JUST_MS

let pending: { session: number; withBiometrics: boolean; result: Promise<KuvoTokenRefreshResult> } | undefined

/**
 * Renews the product token and installs it for later requests. Calls that overlap get one renewal.
 * A result with `error` means that the session can't go on; what may pass (no connection, a failing server) raises.
 */
export function refreshKuvoToken({ withBiometrics = false }: RefreshOptions): Promise<KuvoTokenRefreshResult> {
  const session = currentSession()
  if (pending?.session === session && pending.withBiometrics === withBiometrics) return pending.result
  const renewal = { session, withBiometrics, result: renew(withBiometrics) }
  pending = renewal
  const forget = () => {
    if (pending === renewal) pending = undefined
  }
  renewal.result.then(forget, forget)
  return renewal.result
}

async function renew(withBiometrics: boolean): Promise<KuvoTokenRefreshResult> {
  const session = currentSession()
  void logEvent(AUTH_EVENTS.START_REFRESHING_KUVO_TOKEN, {})
  try {
    await (withBiometrics ? openBiometricTokens() : assertSessionIsOpen())
    const renewed = await exchangeValidToken()
    if (session !== currentSession()) throw new Error('The session ended while its token was being renewed')
    setDefaultHttpHeaders(renewed.kuvoToken)
    latest = { token: renewed.kuvoToken, at: Date.now() }
    return renewed
  } catch (error) {
    if (!(error instanceof SessionRefused || error instanceof BiometricError)) throw error
    const lastLoginDate = await AppStorage.getItem(StorageKeys.LAST_LOGIN_DATE).catch(() => null)
    return { error, description: getErrorMessage(error), lastLoginDate }
  }
}

/** After a logout the tokens that wait for the next prompt are nobody else's to use. */
async function assertSessionIsOpen() {
  if (getDefaultAuthToken() || (await AppStorage.getItem(StorageKeys.USER_IS_LOGGED_IN)) === 'true') return
  throw new SessionRefused('Nobody is logged in')
}

async function exchangeValidToken() {
  const { accessToken, isNew } = await refreshSession({ refreshTokenRetryOptionsConfig: RETRIES })
  try {
    return { accessToken, ...(await getKuvoToken(accessToken)) }
  } catch (error) {
    if (isNew || !(error instanceof SessionRefused && error.status)) throw error
    // The token looked valid here, but not to the backend: a new one decides.
    const next = await refreshSession({ refreshTokenRetryOptionsConfig: RETRIES, refusedToken: accessToken })
    return { accessToken: next.accessToken, ...(await getKuvoToken(next.accessToken)) }
  }
}
