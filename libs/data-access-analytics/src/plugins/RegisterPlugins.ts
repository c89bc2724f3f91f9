/*
 * Adds two plugins to the shared client: one marks the events' source, the other copies events to
 * the monitor.
 */
import { ampli } from '../ampli'
import { EventHandlerPlugin } from './EventHandlerPlugin'
import { type Monitor, SessionMonitorTrackPlugin } from './SessionMonitorTrackPlugin'

export function RegisterPlugins(sessionMonitor: Monitor): void {
  ampli.client.add(new EventHandlerPlugin())
  ampli.client.add(new SessionMonitorTrackPlugin(sessionMonitor))
}
