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
  void getAuthConfiguration().queryClient?.invalidateQueries({ queryKey: authCacheKeys.isBiometricEnabled.all() })
  return results.every(Boolean)
}
