import { forgetBiometrics, forgetTokens } from '../session/forgetTokens'
import { assertCurrent, currentSession } from '../session/session'
import { getSessionAuthTokens, readBiometricTokens } from '../storage/authStorage'
import { openSealedTokens, storeSessionTokens } from '../storage/sessionTokens'
import { BiometricError } from './BiometricError'
import { promptFailure } from './promptFailure'
import { BiometricErrorCode } from './vocabulary'

/**
 * Asks for the person's fingerprint or face. The tokens behind the prompt may be spent by now: beside them lies the key
 * to the newest ones.
 */
export async function openBiometricTokens() {
  const session = currentSession()
  const tokens = await readBiometricTokens().catch((error) => {
    throw promptFailure(error)
  })
  assertCurrent(session)
  if (!tokens) {
    // The phone drops them when its fingerprints or faces change: a new one may be somebody else's.
    await forgetBiometrics()
    await forgetTokens()
    throw new BiometricError(BiometricErrorCode.SECURE_STORAGE_ERROR)
  }
  if (tokens.privateKey && (await openSealedTokens(tokens.privateKey))) return
  if (!(await getSessionAuthTokens())) await storeSessionTokens(tokens)
}
