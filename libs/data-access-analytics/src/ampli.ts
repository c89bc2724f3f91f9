import { Envs } from '@kuvo/util-environment'
import { redact } from '@kuvo/util-redaction'
import { serviceAddress } from '@kuvo/util-service-sinks'
import { createAmplitudeClient } from './client/amplitude'
import type {
  AnalyticsClient,
  AnalyticsPlugin,
  ClientConfiguration,
  Completion,
  EventOptions,
  Properties,
} from './client/types'
import { type EventMethods, eventNames } from './plan'

type LoadOptions = {
  disabled?: boolean
  environment?: 'development' | 'production'
  client?: { apiKey?: string; configuration?: ClientConfiguration; instance?: AnalyticsClient }
}

const apiKeys = { development: Envs.AMPLITUDE_API_KEY, production: Envs.AMPLITUDE_API_KEY }

const defaultConfiguration = (): ClientConfiguration => ({
  serverUrl: serviceAddress('analytics'),
  autocapture: false,
  // Silent: an unreachable analytics service is no news for the console.
  logLevel: 0,
  attribution: { disabled: true },
})

const done: Completion = { promise: Promise.resolve() }

class Ampli {
  private disabled = false
  private loaded?: AnalyticsClient
  private common?: Properties

  private early: AnalyticsPlugin[] = []

  /** Before the plan is loaded: no device id, and plugins wait for the client that comes. */
  private readonly noClient: AnalyticsClient = {
    add: (plugin) => {
      this.early.push(plugin)
      return done
    },
    remove: (pluginName) => {
      this.early = this.early.filter(({ name }) => name !== pluginName)
      return done
    },
    track: () => done,
    identify: () => done,
    setUserId: () => {},
    getDeviceId: () => undefined,
  }

  get client(): AnalyticsClient {
    return this.loaded ?? this.noClient
  }

  load({ disabled = false, environment, client }: LoadOptions): Completion {
    this.disabled = disabled
    if (this.loaded) {
      console.warn('WARNING: Ampli is already initialized. Ampli.load() should be called once at application startup.')
      return done
    }
    if (client?.instance) {
      this.use(client.instance)
      return done
    }
    const apiKey = client && 'apiKey' in client ? client.apiKey : environment && apiKeys[environment]
    if (!apiKey) {
      console.error("ERROR: ampli.load() requires 'environment', 'client.apiKey', or 'client.instance'")
      return done
    }
    const created = createAmplitudeClient()
    this.use(created)
    return created.init(apiKey, undefined, { ...defaultConfiguration(), ...client?.configuration })
  }

  private use(client: AnalyticsClient) {
    this.loaded = client
    for (const plugin of this.early) client.add(plugin)
  }

  identify(userId?: string, properties: Properties = {}, options?: EventOptions): Completion {
    if (this.disabled || !this.loaded) return done
    const eventOptions = userId ? { ...options, user_id: userId } : options
    const safe = redact(properties)
    return this.loaded.identify({ getUserProperties: () => ({ $set: safe }) }, eventOptions)
  }

  /** What every later event carries besides its own properties. */
  setCommonProperties(properties: Properties) {
    this.common = { ...this.common, ...properties }
  }

  send(eventType: string, properties?: Properties): Completion {
    if (this.disabled || !this.loaded) return done
    // Route parameters travel along with screen views.
    const safe = properties && redact(properties)
    return this.loaded.track(eventType, this.common ? { ...this.common, ...safe } : safe)
  }
}

for (const name of eventNames) {
  const eventType = name.replace(/[A-Z]/g, '_$&').toUpperCase()
  Object.defineProperty(Ampli.prototype, name, {
    // Events are handed on as plain functions, too.
    value: (properties?: Properties) => void ampli.send(eventType, properties),
    writable: true,
    configurable: true,
  })
}

/** The tracking plan: one method per event, each with that event's properties. */
export const ampli = new Ampli() as Ampli & EventMethods
