/*
 * Passes a report to one receiver at most: the performance service if it has an address, otherwise
 * the logger's URL.
 */
import { Envs } from '@kuvo/util-environment'
import { sendToService, serviceAddress } from '@kuvo/util-service-sinks'

export const hasReceiver = () => Boolean(serviceAddress('performance') || Envs.PERFORMANCE_LOGGER_URL)

export function sendReport(report: Record<string, unknown>) {
  if (serviceAddress('performance')) {
    sendToService('performance', report)
  } else if (Envs.PERFORMANCE_LOGGER_URL) {
    // Nobody waits for this request, and its failure is swallowed so that it causes no unhandled
    // rejection.
    fetch(`${Envs.PERFORMANCE_LOGGER_URL}/api/logger/mobile-app`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(report),
    }).catch(() => {})
  }
}
