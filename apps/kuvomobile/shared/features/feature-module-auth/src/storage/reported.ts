import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { reportable } from '../events/reportable'

/** Runs an operation that never raises: its failure is reported and gives the fallback. */
export async function reported<Result>(fallback: Result, operation: () => Promise<Result>): Promise<Result> {
  try {
    return await operation()
  } catch (error) {
    AppSessionMonitor.captureException(reportable(error))
    return fallback
  }
}
