import { Logger } from '@kuvo/data-access-logger'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'

/** What fails is told to those who look after the app, and fails all the same. */
export async function reported<Result>(operation: string, run: () => Promise<Result>) {
  try {
    return await run()
  } catch (error) {
    AppSessionMonitor.captureException(error)
    void Logger.loggerRequest({ response: error, description: `Error in ${operation}` })
    throw error
  }
}
