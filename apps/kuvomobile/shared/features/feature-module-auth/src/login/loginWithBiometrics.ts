import { AuthenticationType, type UserRole } from '@kuvo/shared-state'
import { BiometricError } from '../biometrics/BiometricError'
import { getBiometricPreference } from '../biometrics/biometricPreference'
import { BiometricErrorCode } from '../biometrics/vocabulary'
import { AUTH_EVENTS } from '../events/AUTH_EVENTS'
import { logEvent } from '../events/log'
import { reportable } from '../events/reportable'
import { allCleared } from '../session/clearing'
import { abandonSession } from '../session/closeLogin'
import { askAgainForBiometrics, forgetBiometrics } from '../session/forgetTokens'
import { loginWithExistingSession } from '../session/loginWithExistingSession'
import { SessionRefused } from '../session/SessionRefused'
import { assertCurrent, changeSession, currentSession, noteOpened } from '../session/session'
import type { AppDispatch } from '../types'
import { startUserSession } from './startUserSession'

/**
 * Asks for the fingerprint or face and logs its owner in. What it rejects with says what failed: a `BiometricError` the
 * prompt, `SessionRefused` the session behind it; anything else may pass, such as a lost connection. The caller marks
 * the user as logged in.
 */
export const loginWithBiometrics = () => async (dispatch: AppDispatch) => {
  void logEvent(AUTH_EVENTS.START_LOGIN_WITH_BIOMETRICS, {})
  const asked = currentSession()
  await allCleared()
  assertCurrent(asked)
  const session = changeSession()
  noteOpened()
  try {
    const login = await loginWithExistingSession({ dispatch, withBiometrics: true })
    if (login.error === true) throw new Error(login.description)
    if (login.error) throw login.error
    assertCurrent(session)
    await finish(login, dispatch)
  } catch (error) {
    await dispatch(abandonSession(session))
    const { message } = reportable(error)
    void logEvent(AUTH_EVENTS.LOGIN_WITH_BIOMETRICS_ERROR, { description: message })
    if (error instanceof SessionRefused) askAgainForBiometrics()
    throw error
  }
}

async function finish({ userId, role }: { userId: string; role: UserRole }, dispatch: AppDispatch) {
  if ((await getBiometricPreference())?.userId !== userId) {
    await forgetBiometrics()
    throw new BiometricError(BiometricErrorCode.AUTHENTICATION_FAILED)
  }
  await dispatch(startUserSession({ userId, role, authType: AuthenticationType.Biometrics }))
}
