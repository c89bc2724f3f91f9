import { redact } from '@kuvo/util-redaction'
import { errorFacts } from './errorFacts'
import { Logger } from './Logger'

type Entry = {
  payload: { error: unknown; message: string; customContext?: Record<string, unknown> }
  /** `enableCrashlyticsLogging: false` keeps the entry out of the crash reports. */
  options?: { enableCrashlyticsLogging?: boolean }
}

const keptLines = 50
const crashLog: string[] = []

export const LogManager = {
  /** Adds a line to what a later crash report tells about the way there. */
  logToCrashlytics: (line: string) => {
    crashLog.push(`${new Date().toISOString()} ${redact(line)}`)
    if (crashLog.length > keptLines) crashLog.shift()
  },

  log: ({ payload: { error, message, customContext }, options }: Entry) => {
    const facts = errorFacts(error)
    if (options?.enableCrashlyticsLogging !== false) {
      LogManager.logToCrashlytics(`${message}: ${facts?.message ?? String(error)}`)
    }
    void Logger.loggerRequest({ response: { error: facts ?? error, customContext }, description: message })
  },

  /** For the error that ends a screen or the app. */
  reportCrash: (error: unknown) =>
    Logger.loggerRequest({
      response: { error: errorFacts(error) ?? error, crashLog: [...crashLog] },
      description: 'Crash',
    }),
}
