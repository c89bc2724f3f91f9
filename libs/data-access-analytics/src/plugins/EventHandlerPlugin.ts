import { AppSources } from '../AppSources'
import type { AnalyticsEvent, AnalyticsPlugin } from '../client/types'

/** Tells the app's events from those of the web sites. */
export class EventHandlerPlugin implements AnalyticsPlugin {
  name = 'filter-events-plugin'
  type = 'enrichment' as const

  async setup() {}

  async execute(event: AnalyticsEvent) {
    return { ...event, event_properties: { ...event.event_properties, source: AppSources.MOBILE_APP } }
  }
}
