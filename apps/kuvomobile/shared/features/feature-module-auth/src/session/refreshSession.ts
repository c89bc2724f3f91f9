import { AuthService, type AuthTokens, IdentityProviderError } from '@kuvo/data-access-identity-provider'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { Envs } from '@kuvo/util-environment'
import { retryWithTimeout } from '@kuvo/utils'
import { AUTH_EVENTS } from '../events/AUTH_EVENTS'
import { logEvent } from '../events/log'
import { readSessionTokens } from '../storage/authStorage'
import { replaceSessionTokens } from '../storage/sessionTokens'
import { SessionRefused } from './SessionRefused'

type RetryOptions = { maxRetries: number; timeout: number; waitTime: number }

type Options = {
  refreshTokenRetryOptionsConfig: RetryOptions
  /** An access token that was refused although it looked valid, as happens when the phone's clock is wrong. */
  refusedToken?: string
}

/** Gives an access token of the identity provider that is valid, renewing it where needed. */
export async function refreshSession({ refreshTokenRetryOptionsConfig, refusedToken }: Options) {
  void logEvent(AUTH_EVENTS.START_REFRESHING_AUTH0_TOKEN, {})
  const tokens = await latestTokens()
  if (!tokens?.accessToken) throw new SessionRefused('Auth0 access token not found in storage')

  const { accessToken, refreshToken } = tokens
  const isValid = accessToken !== refusedToken && (await AuthService.isTokenValid({ ...client(), token: accessToken }))
  if (isValid) return { accessToken, isNew: false }

  AppSessionMonitor.captureMessage('Auth0 access token expired')
  if (!refreshToken) throw new SessionRefused('Auth0 refresh token not found in storage')

  const { maxRetries, timeout, waitTime } = refreshTokenRetryOptionsConfig
  const renewed = await retryWithTimeout(() => renew(tokens), maxRetries, timeout, waitTime)
  return { accessToken: renewed.accessToken, isNew: true }
}

const client = () => ({ clientId: Envs.LOGIN_AUTH0_CLIENT_ID_CO, domain: Envs.AUTH0_DOMAIN_CO })

type Renewal = { spent: string; answer: Promise<AuthTokens>; renewed?: AuthTokens }
let latest: Renewal | undefined

/**
 * Refresh tokens rotate: a used one never works again. So each is sent once, and whoever asks for its renewal, also
 * after having given up waiting, gets the one answer. Only a request that broke off without an answer is repeated.
 */
function renew(tokens: AuthTokens) {
  if (latest?.spent === tokens.refreshToken) return latest.answer
  const renewal: Renewal = { spent: tokens.refreshToken, answer: send(tokens) }
  latest = renewal
  const forget = () => {
    if (latest === renewal) latest = undefined
  }
  renewal.answer.then(
    (renewed) => {
      renewal.renewed = renewed
      if (renewed.refreshToken === renewal.spent) forget()
    },
    (error) => {
      if (!(error instanceof SessionRefused)) forget()
    },
  )
  return renewal.answer
}

async function send(tokens: AuthTokens): Promise<AuthTokens> {
  const refreshed = AuthService.refreshToken({ ...client(), refreshToken: tokens.refreshToken })
  const renewed = await refreshed.catch(async (error) => {
    if (!(error instanceof IdentityProviderError && error.isRefusal)) throw error
    await replaceSessionTokens(tokens, null)
    throw new SessionRefused(error.message, error.status)
  })
  await replaceSessionTokens(tokens, renewed)
  return renewed
}

/** The stored tokens; where their successors could not be stored, those, and once more into the store. */
async function latestTokens() {
  const stored = await readSessionTokens()
  if (!stored || !latest?.renewed || stored.refreshToken !== latest.spent) return stored
  await replaceSessionTokens(stored, latest.renewed)
  return latest.renewed
}
