/** Settles when the client has finished the operation; already settled when there was nothing to do. */
export type Completion<Result = unknown> = { promise: Promise<Result> }

export type Properties = Record<string, unknown>

export type AnalyticsEvent = { event_type: string; event_properties?: Properties; [detail: string]: unknown }

export type EventOptions = { user_id?: string; device_id?: string; time?: number }

export interface AnalyticsPlugin {
  name: string
  type: 'enrichment' | 'destination'
  setup(configuration?: unknown): Promise<void>
  execute(event: AnalyticsEvent): Promise<unknown>
}

/** Changes of user properties, in the form that the analytics service reads. */
type UserPropertiesOperation = { getUserProperties(): { $set?: Properties } }

/** What the plan needs of the analytics service's client. */
export interface AnalyticsClient {
  add(plugin: AnalyticsPlugin): Completion
  remove(pluginName: string): Completion
  track(eventType: string, properties?: Properties, options?: EventOptions): Completion
  identify(operation: UserPropertiesOperation, options?: EventOptions): Completion
  /** Whose the later events are; without a user they are the device's alone. */
  setUserId(userId: string | undefined): void
  getDeviceId(): string | undefined
}

export type ClientConfiguration = {
  appVersion?: string
  deviceId?: string
  serverUrl?: string
  [name: string]: unknown
}
