/*
 * Completes events with the remembered screen and, for screen views, that screen's params. A
 * screen view first goes out through `onViewScreen`, whose receiver is expected to call `setProps`
 * before it returns; only then is the enriched event built from `props`. The event passed in isn't
 * changed: a new one is returned.
 */
import type { AnalyticsEvent, AnalyticsPlugin, Properties } from '../client/types'

export type ScreenRecord = { screenName?: string; params?: object }

/** Of the app's store only what the plugin reads. */
export type AppStore = { getState(): unknown }

/**
 * Typed `unknown[]` so that `includes` accepts a screen name that hasn't been checked to be a
 * string.
 */
const SCREENS_WITH_PREAPPROVAL: unknown[] = ['FEATURE_JOURNEY_AUTHENTICATED_HOME', 'FEATURE_MODULE_LENDING_CREDITS']

/** Adds the screen on which an event happened. */
export class RouteHandlerPlugin implements AnalyticsPlugin {
  name = 'screen-name-adder-plugin'
  type = 'enrichment' as const
  private store?: AppStore

  constructor(
    private props: ScreenRecord,
    private onViewScreen: (screen: ScreenRecord) => void,
  ) {}

  setStore(store: AppStore) {
    this.store = store
  }

  setProps(props: ScreenRecord) {
    this.props = props
  }

  async setup() {}

  async execute(event: AnalyticsEvent) {
    const own: Properties = event.event_properties ?? {}
    const isScreenView = event.event_type === 'VIEW_SCREEN'
    if (isScreenView) {
      // Has to run before the result is built: going from A to B, `props` still holds A until this
      // call replaces it. Missing params become an empty object, so A's params don't linger.
      this.onViewScreen({ screenName: own.screenName as string, params: (own.params as object) ?? {} })
    }
    // Later spreads win, so a route param with the same key as an event property replaces it.
    return {
      ...event,
      event_properties: {
        ...own,
        screenName: this.props.screenName,
        // The caller's own screen counts here, not the remembered one.
        ...(SCREENS_WITH_PREAPPROVAL.includes(own.screenName) && { pap_expiration_shown: this.expiration() }),
        ...(isScreenView && this.props.params),
      },
    }
  }

  /**
   * Without a store, a preapproval or a date the answer is an empty string, so the property is
   * still present.
   */
  private expiration() {
    const state = this.store?.getState() as
      | { lending?: { preapproval?: { expirationDate?: string } | null } }
      | undefined
    return state?.lending?.preapproval?.expirationDate ?? ''
  }
}
