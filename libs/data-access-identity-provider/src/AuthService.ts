import { Envs } from '@kuvo/util-environment'
import { IdentityProviderError } from './IdentityProviderError'
import { readTokenClaims } from './readTokenClaims'
import { post } from './request'
import type { AuthTokens } from './types'

type Client = { clientId: string; domain: string }

const SCOPE = 'openid profile email offline_access'
const PHONE_CONNECTION = 'sms'
const PASSWORD_CONNECTION = 'Username-Password-Authentication'
/** A token this close to its end may be refused on arrival. */
const EXPIRY_MARGIN_MS = 60_000
/** Far above any answer: a renewal that was given up too early could have spent its refresh token. */
const RENEWAL_TIMEOUT_MS = 90_000

/** The identity provider's public HTTP protocol. Every failure is an `IdentityProviderError`. */
export const AuthService = {
  /** Judged by the token's own expiry. One that can't be read counts as valid: whoever receives it decides. */
  async isTokenValid({ token }: Client & { token: string }) {
    const expiry = Number(readTokenClaims(token)?.exp)
    return !expiry || expiry * 1000 - Date.now() > EXPIRY_MARGIN_MS
  },

  /** The provider may answer without a refresh token; the one given here then stays in use. */
  async refreshToken({ clientId, domain, refreshToken }: Client & { refreshToken: string }): Promise<AuthTokens> {
    const body = { grant_type: 'refresh_token', client_id: clientId, refresh_token: refreshToken }
    const tokens = readTokens(await post(domain, '/oauth/token', body, RENEWAL_TIMEOUT_MS))
    return { ...tokens, refreshToken: tokens.refreshToken || refreshToken }
  },

  /** From now on neither this refresh token nor any of its successors opens anything. */
  async revokeToken({ clientId, domain, refreshToken }: Client & { refreshToken: string }) {
    await post(domain, '/oauth/revoke', { client_id: clientId, token: refreshToken })
  },

  /** Asks the provider to send a one-time code. */
  async startPasswordLessWithCellphone({ clientId, domain, phoneNumber }: Client & { phoneNumber: string }) {
    await post(domain, '/passwordless/start', {
      client_id: clientId,
      connection: PHONE_CONNECTION,
      phone_number: phoneNumber,
      send: 'code',
    })
  },

  async loginWithCellphone({ clientId, domain, phoneNumber, code }: Client & { phoneNumber: string; code: string }) {
    return login(domain, {
      grant_type: 'http://auth0.com/oauth/grant-type/passwordless/otp',
      client_id: clientId,
      realm: PHONE_CONNECTION,
      username: phoneNumber,
      otp: code,
    })
  },

  async loginWithPassword({ clientId, domain, username, password }: Client & { username: string; password: string }) {
    return login(domain, {
      grant_type: 'http://auth0.com/oauth/grant-type/password-realm',
      client_id: clientId,
      realm: PASSWORD_CONNECTION,
      username,
      password,
    })
  },
}

const login = async (domain: string, body: Record<string, string>) =>
  readTokens(await post(domain, '/oauth/token', { ...body, scope: SCOPE, audience: Envs.AUTH0_AUDIENCE_CO }))

function readTokens(answer: Record<string, unknown>): AuthTokens {
  const { access_token: accessToken, refresh_token: refreshToken } = answer
  if (typeof accessToken !== 'string' || !accessToken) {
    throw new IdentityProviderError('The identity provider answered without an access token', 'invalid_answer')
  }
  return { accessToken, refreshToken: typeof refreshToken === 'string' ? refreshToken : '' }
}
