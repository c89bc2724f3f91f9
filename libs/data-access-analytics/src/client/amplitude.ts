import { afterFirstScreen } from '@kuvo/utils'
import type { AnalyticsClient, ClientConfiguration, Completion } from './types'

type AmplitudeClient = AnalyticsClient & {
  init(apiKey: string, userId: string | undefined, configuration: ClientConfiguration): Completion
}

/**
 * The analytics service's client. Its library is read after the first screen is drawn; whatever is asked before waits
 * in line, and events keep the time at which they happened.
 */
export function createAmplitudeClient(): AmplitudeClient {
  let client: AmplitudeClient | undefined
  let deviceId: string | undefined
  let open: (client: AmplitudeClient) => void
  let opened = new Promise<AmplitudeClient>((resolve) => {
    open = resolve
  })
  const created = opened

  return {
    init(apiKey, userId, configuration) {
      deviceId = configuration.deviceId
      const initialised = start(apiKey, userId, configuration)
      // Whoever waits for the client gets to add plugins before the first event leaves.
      opened = initialised.then(afterOthers).then(() => created)
      return { promise: initialised }
    },
    add: (plugin) => ({ promise: created.then((ready) => ready.add(plugin).promise) }),
    remove: (pluginName) => ({ promise: created.then((ready) => ready.remove(pluginName).promise) }),
    track: (eventType, properties, options) => {
      const happened = { time: Date.now(), ...options }
      return { promise: opened.then((ready) => ready.track(eventType, properties, happened).promise) }
    },
    identify: (operation, options) => ({
      promise: opened.then((ready) => ready.identify(operation, options).promise),
    }),
    setUserId: (userId) => void opened.then((ready) => ready.setUserId(userId)),
    getDeviceId: () => client?.getDeviceId() ?? deviceId,
  }

  async function start(apiKey: string, userId: string | undefined, configuration: ClientConfiguration) {
    try {
      await afterFirstScreen()
      const { createInstance } = await import('@amplitude/analytics-react-native')
      client = createInstance() as unknown as AmplitudeClient
      open(client)
      await client.init(apiKey, userId, configuration).promise
    } catch (error) {
      console.warn('Analytics did not start', error)
    }
  }
}

const afterOthers = () => new Promise((resolve) => setTimeout(resolve, 0))
