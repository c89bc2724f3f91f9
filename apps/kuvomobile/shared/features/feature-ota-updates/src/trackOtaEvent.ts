/*
 * Hands each update event to the session monitor, with no properties by default.
 */
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import type { TrackEvent } from './constants'

export function trackOtaEvent(event: TrackEvent, properties: Record<string, unknown> = {}) {
  AppSessionMonitor.track(event, properties)
}
