/*
 * Gives every caller the same service, which adds the current time to an event and passes it to
 * `sendReport`, or drops it when nobody receives reports.
 */
import { DEFAULT_PERFORMANCE_CONFIG, type PerformanceEvent } from './performanceEvents'
import { hasReceiver, sendReport } from './sendReport'

const service = {
  /** On wherever somebody receives the reports. */
  isEnabled: hasReceiver,
  getConfig: () => DEFAULT_PERFORMANCE_CONFIG,
  track({ name, properties }: PerformanceEvent) {
    if (!service.isEnabled()) return
    // The time is spread in last and replaces a property of the same name.
    sendReport({ name, properties: { ...properties, timestamp_iso: new Date().toISOString() } })
  },
}

export const PerformanceAnalyticsService = { getInstance: () => service }
