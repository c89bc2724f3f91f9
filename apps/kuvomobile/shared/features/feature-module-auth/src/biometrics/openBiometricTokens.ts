import { forgetBiometrics, forgetTokens } from '../session/forgetTokens'
import { getSessionAuthTokens, readBiometricTokens } from '../storage/authStorage'
import { storeSessionTokens } from '../storage/sessionTokens'
import { BiometricError } from './BiometricError'
import { mapAuthenticationError } from './mapping'
import { BiometricErrorCode } from './vocabulary'

/**
 * Asks for the person's fingerprint or face. The tokens behind the prompt prove it was right; they may be spent by now,
 * so the newest ones are used, where there are any.
 */
export async function openBiometricTokens() {
  const tokens = await readBiometricTokens().catch((error) => {
    throw new BiometricError(mapAuthenticationError(error))
  })
  if (!tokens) {
    // The phone drops them when its fingerprints or faces change: a new one may be somebody else's.
    await forgetBiometrics()
    await forgetTokens()
    throw new BiometricError(BiometricErrorCode.SECURE_STORAGE_ERROR)
  }
  if (!(await getSessionAuthTokens())) await storeSessionTokens(tokens)
}
