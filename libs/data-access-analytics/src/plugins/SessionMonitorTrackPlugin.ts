/*
 * Forwards each event's name and properties to the session monitor and reports success to the
 * client.
 */
import type { AnalyticsEvent, AnalyticsPlugin, Properties } from '../client/types'

export type Monitor = { track(event: string, properties?: Properties): void }

/** Copies every event into the session recording. */
export class SessionMonitorTrackPlugin implements AnalyticsPlugin {
  name = 'SessionMonitorTracker'
  type = 'destination' as const

  constructor(private sessionMonitor?: Monitor) {}

  async setup() {}

  async execute(event: AnalyticsEvent) {
    // Hands over a shallow copy, which is an empty object when the event has no properties.
    // Without a monitor the event still counts as forwarded.
    this.sessionMonitor?.track(event.event_type, { ...event.event_properties })
    return { code: 200, event, message: 'Event forwarded to AppSessionMonitor' }
  }
}
