import { Logger, LogManager } from '@kuvo/data-access-logger'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { getErrorMessage } from '@kuvo/utils'
import { reportable } from '../events/reportable'
import { clearSecureSessionMark } from './clearSecureSessionMark'
import { markUserAsLoggedIn } from './markUserAsLoggedIn'
import { type RefreshOptions, refreshKuvoToken } from './refreshKuvoToken'

/**
 * Logs the person in again from the stored session. `error` is true when the attempt itself failed, for want of a
 * connection for example, and an error when the session can't go on. After a biometric login the caller marks the user
 * as logged in.
 */
export async function loginWithExistingSession({ dispatch, withBiometrics }: RefreshOptions) {
  LogManager.logToCrashlytics('Login with existing session')
  try {
    const result = await refreshKuvoToken({ dispatch, withBiometrics })
    if (result.error) return { error: result.error, description: result.description }
    await (withBiometrics ? clearSecureSessionMark() : markUserAsLoggedIn(dispatch))
    const { role, userId, accessToken } = result
    return { error: false as const, role, userId, accessToken }
  } catch (error) {
    const response = reportable(error)
    AppSessionMonitor.captureException(response)
    await Logger.loggerRequest({ response, description: 'Error authenticating with existing session' })
    return { error: true as const, description: getErrorMessage(response) }
  }
}
