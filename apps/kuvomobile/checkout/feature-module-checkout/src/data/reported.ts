import { Logger } from '@kuvo/data-access-logger'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { SESSION_MONITOR_CHECKOUT_MODULE_NAME, type SessionMonitorEvent } from './SessionMonitorEvent'

export interface Report {
  action: SessionMonitorEvent
  extra?: Record<string, unknown>
  /** Its failures also get a line in the remote log: "Error in checkoutCart". */
  log?: string
}

export function reportFailure(error: unknown, { action, extra, log }: Report) {
  const tags = { module: SESSION_MONITOR_CHECKOUT_MODULE_NAME, action }
  AppSessionMonitor.captureException(error, extra ? { tags, extra } : { tags })
  if (log) void Logger.loggerRequest({ response: error, description: `Error in ${log}` })
}

/** Tells of a failure, and lets the caller have it. */
export async function reported<Result>(report: Report, run: () => Promise<Result>) {
  try {
    return await run()
  } catch (error) {
    reportFailure(error, report)
    throw error
  }
}

/** For what a report says of the request. */
export const asText = (name: string, value: unknown) => (value ? { [name]: JSON.stringify(value) } : {})

export const onlyNumbers = (values: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => typeof value === 'number'))
