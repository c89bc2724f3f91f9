import { AuthService, type AuthTokens } from '@kuvo/data-access-identity-provider'
import { authCacheKeys } from '@kuvo/shared-query-cache-keys'
import { Envs } from '@kuvo/util-environment'
import { deleteBiometricPreference, getBiometricPreference } from '../biometrics/biometricPreference'
import { clearBiometricData } from '../storage/authStorage'
import { deleteSealedTokens, putAwaySessionTokens } from '../storage/sessionTokens'
import { getAuthConfiguration } from './configureAuth'

/** At the end of a session. While biometrics are on, the newest tokens wait behind the next prompt. */
export async function forgetTokens() {
  const preference = await getBiometricPreference()
  const left = await putAwaySessionTokens(preference?.isEnabled ? preference.publicKey : undefined)
  if (left) revoke(left)
}

/** Nobody keeps these tokens: they end at the provider too. A logout without a connection is one all the same. */
export function revoke({ refreshToken }: AuthTokens) {
  if (!refreshToken) return
  const client = { clientId: Envs.LOGIN_AUTH0_CLIENT_ID_CO, domain: Envs.AUTH0_DOMAIN_CO }
  AuthService.revokeToken({ ...client, refreshToken }).catch(() => {})
}

/** Nobody's fingerprint opens a session any more. */
export async function forgetBiometrics() {
  const results = await Promise.all([clearBiometricData(), deleteSealedTokens(), deleteBiometricPreference()])
  askAgainForBiometrics()
  return results.every(Boolean)
}

/** Screens that offer the login by fingerprint look again whether there is one. */
export function askAgainForBiometrics() {
  void getAuthConfiguration().queryClient?.invalidateQueries({ queryKey: authCacheKeys.isBiometricEnabled.all() })
}
