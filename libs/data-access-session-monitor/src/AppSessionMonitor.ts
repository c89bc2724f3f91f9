import type { AppSessionMonitorProvider } from './constants'
import { defaultSessionProvider } from './defaultSessionProvider'
import { LogRocketHandler } from './LogRocketHandler'
import type { SessionMonitor } from './types'

const providers: Record<AppSessionMonitorProvider, SessionMonitor> = {
  DEFAULT: defaultSessionProvider,
  LOGROCKET: LogRocketHandler,
}

let provider = defaultSessionProvider

/** A report must never break what it reports on. */
function quietly(report: () => void) {
  try {
    report()
  } catch (error) {
    console.warn('Session monitor failed', error)
  }
}

export const AppSessionMonitor: SessionMonitor & { setProvider(name: AppSessionMonitorProvider): void } = {
  setProvider(name) {
    provider = providers[name] ?? defaultSessionProvider
  },
  initRecord: (applicationId) => quietly(() => provider.initRecord(applicationId)),
  identify: (userId) => quietly(() => provider.identify(userId)),
  reduxMiddleware: (options) => provider.reduxMiddleware(options),
  setProperties: (properties) => quietly(() => provider.setProperties(properties)),
  captureException: (error, context) => quietly(() => provider.captureException(error, context)),
  captureMessage: (message, context) => quietly(() => provider.captureMessage(message, context)),
  track: (event, properties) => quietly(() => provider.track(event, properties)),
}
