import { Logger } from '@kuvo/data-access-logger'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { getSessionAuthTokens } from '../storage/authStorage'
import { reported } from '../storage/reported'
import { getConnection } from './connection'
import { reportable } from './reportable'

/** Reports an authentication event together with the state of phone and tokens. Callers don't wait for it. */
export async function logEvent(event: string, properties: Record<string, unknown>) {
  const [connection, tokens] = await Promise.all([reported(null, getConnection), getSessionAuthTokens()])
  AppSessionMonitor.track(event, {
    ...properties,
    ...connection,
    hasToken: Boolean(tokens?.accessToken),
    hasRefreshToken: Boolean(tokens?.refreshToken),
  })
  await Logger.loggerRequest({ response: properties, description: event })
}

export async function logException(error: unknown, description: string) {
  const response = reportable(error)
  AppSessionMonitor.captureException(response)
  await Logger.loggerRequest({ response, description })
}
