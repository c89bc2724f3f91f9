import { Logger } from '@kuvo/data-access-logger'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'

interface Options {
  /** Its failures get a line in the remote log: "Error in getFilters". */
  operation?: string
  /** For whoever develops. */
  isPrinted?: boolean
  tags?: Record<string, string>
}

/** Tells of a failure, and lets the caller have it. */
export async function reported<Result>(run: () => Promise<Result>, { operation, isPrinted, tags }: Options = {}) {
  try {
    return await run()
  } catch (error) {
    if (isPrinted) console.warn(`${operation}:`, error)
    if (tags) AppSessionMonitor.captureException(error, { tags })
    else AppSessionMonitor.captureException(error)
    if (operation) void Logger.loggerRequest({ response: error, description: `Error in ${operation}` })
    throw error
  }
}

/** Tells of a failure, and gives the caller something else in its place. */
export const reportedOr = <Result, Otherwise>(otherwise: Otherwise, run: () => Promise<Result>, options?: Options) =>
  reported(run, options).catch(() => otherwise)
