import { authCacheKeys } from '@kuvo/shared-query-cache-keys'
import { deleteBiometricPreference, getBiometricPreference } from '../biometrics/biometricPreference'
import { clearBiometricData } from '../storage/authStorage'
import { deleteSessionTokens } from '../storage/sessionTokens'
import { getAuthConfiguration } from './configureAuth'

/** At the end of a session. While biometrics are on, the newest tokens wait for the next prompt. */
export async function forgetTokens() {
  const preference = await getBiometricPreference()
  if (!preference?.isEnabled) await deleteSessionTokens()
}

/** Nobody's fingerprint opens a session any more. */
export async function forgetBiometrics() {
  const results = await Promise.all([clearBiometricData(), deleteBiometricPreference()])
  askAgainForBiometrics()
  return results.every(Boolean)
}

/** Screens that offer the login by fingerprint look again whether there is one. */
export function askAgainForBiometrics() {
  void getAuthConfiguration().queryClient?.invalidateQueries({ queryKey: authCacheKeys.isBiometricEnabled.all() })
}
