/*
 * Takes the token out of a bearer header and decides from its expiry whether it is due for
 * renewal.
 */
import { readTokenClaims, type TokenClaims } from '@kuvo/data-access-identity-provider'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'

/** A bearer that expires within this margin is renewed before sending. */
export const TOKEN_REFRESH_THRESHOLD_MS = timeToMilliseconds(5, TIME_UNIT.minute)
export const MILLISECONDS_PER_SECOND = timeToMilliseconds(1, TIME_UNIT.second)
export const BEARER_PREFIX = 'Bearer '

export const isValidBearerToken = (value: unknown): value is string =>
  typeof value === 'string' && value.startsWith(BEARER_PREFIX)

export const extractToken = (header: string) => header.split(' ')[1]?.trim() || null

export function getTimeToExpire({ exp }: TokenClaims) {
  // A missing or zero `exp` gives null, a word gives NaN.
  return exp ? Number(exp) * MILLISECONDS_PER_SECOND - Date.now() : null
}

export function shouldRefreshToken(token: string) {
  const claims = readTokenClaims(token)
  const left = claims && getTimeToExpire(claims)
  // NaN passes the type check but fails the comparison, so an expiry that is no number renews
  // nothing.
  return typeof left === 'number' && left <= TOKEN_REFRESH_THRESHOLD_MS
}
