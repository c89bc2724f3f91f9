import type { AnalyticsEvent, AnalyticsPlugin } from './client/types'

// The plan is loaded once per process, so each test reads it anew.
async function freshPlan() {
  jest.resetModules()
  return import('.')
}

/** As the real client does: enrichments run first, one after another, then the destinations. */
function fakeClient() {
  let plugins: AnalyticsPlugin[] = []
  const sent: AnalyticsEvent[] = []
  let line = Promise.resolve()
  return {
    sent,
    settle: () => line,
    add(plugin: AnalyticsPlugin) {
      plugins.push(plugin)
      return { promise: Promise.resolve() }
    },
    remove(name: string) {
      plugins = plugins.filter((plugin) => plugin.name !== name)
      return { promise: Promise.resolve() }
    },
    track(event_type: string, event_properties?: Record<string, unknown>) {
      line = line.then(async () => {
        let event: AnalyticsEvent = { event_type, event_properties }
        for (const plugin of plugins) {
          if (plugin.type === 'enrichment') event = (await plugin.execute(event)) as AnalyticsEvent
        }
        sent.push(event)
        for (const plugin of plugins) if (plugin.type === 'destination') await plugin.execute(event)
      })
      return { promise: line }
    },
    identify: jest.fn(() => ({ promise: Promise.resolve() })),
    setUserId: jest.fn(),
    getDeviceId: () => 'device-1',
  }
}

const { warn, error } = console
afterEach(() => Object.assign(console, { warn, error }))

test('drops events until it is loaded, and while it is disabled', async () => {
  const { ampli } = await freshPlan()
  const client = fakeClient()
  console.warn = jest.fn()
  ampli.selectLogIn({ screenName: 'START' })
  expect(ampli.client.getDeviceId()).toBeUndefined()

  ampli.load({ client: { instance: client, apiKey: 'unused' } })
  ampli.selectLogIn({ screenName: 'START' })
  ampli.load({ disabled: true, environment: 'production' })
  ampli.selectRegister({ screenName: 'START' })
  ampli.identify('7')
  await client.settle()

  expect(console.warn).toHaveBeenCalledTimes(1)
  expect(ampli.client.getDeviceId()).toBe('device-1')
  expect(client.sent).toEqual([{ event_type: 'SELECT_LOG_IN', event_properties: { screenName: 'START' } }])
  expect(client.identify).not.toHaveBeenCalled()
})

test('an empty key is an error, whatever the environment', async () => {
  const { ampli } = await freshPlan()
  console.error = jest.fn()
  await ampli.load({ environment: 'production', client: { apiKey: '' } }).promise
  expect(console.error).toHaveBeenCalledTimes(1)
  expect(ampli.client.getDeviceId()).toBeUndefined()
})

test('identifies a user without passing on who they are', async () => {
  const { ampli, AmpliConfig } = await freshPlan()
  const client = fakeClient()
  ampli.load({ client: { instance: client } })
  const configurator = AmpliConfig.AmplitudePropsConfigurator()
  configurator.initializeUser('7', { A: true, B: false, C: 'on' }, 'LEAD', { email: 'ana@example.com' })
  configurator.setKuvoSessionId('session-1')
  ampli.selectExploreProducts()
  await client.settle()

  const [operation, options] = client.identify.mock.calls[0] as unknown as [
    { getUserProperties(): unknown },
    { user_id: string },
  ]
  expect(operation.getUserProperties()).toEqual({ $set: { role: 'LEAD', togglesOn: ['A', 'C'] } })
  expect(options).toEqual({ user_id: '7' })
  expect(client.sent[0]?.event_properties).toEqual({ kuvoSessionId: 'session-1' })
})

test('events carry their source and the viewed screen, and reach the session monitor so', async () => {
  const { ampli, RegisterPlugins, RegisterScreenNameProps } = await freshPlan()
  const client = fakeClient()
  const monitor = { track: jest.fn() }
  // The screen may be known before the plan is loaded.
  RegisterScreenNameProps.init({ screenName: 'SPLASH', params: {} })
  ampli.load({ client: { instance: client } })
  RegisterPlugins(monitor)
  const store = { getState: jest.fn(() => ({ lending: { preapproval: { expirationDate: '2030-01-31' } } })) }
  RegisterScreenNameProps.setStore(store)

  ampli.viewScreen({ screenName: 'A', params: { tab: 'x', password: 'hunter2' } })
  ampli.selectBenefits({ screenName: 'FEATURE_JOURNEY_AUTHENTICATED_HOME', source: 'WEB' })
  ampli.selectGoShop({ screenName: 'B' })
  await client.settle()
  RegisterScreenNameProps.remove()
  RegisterScreenNameProps.update({ screenName: 'C' })
  ampli.selectGoShop()
  await client.settle()

  expect(monitor.track.mock.calls).toEqual([
    ['VIEW_SCREEN', expect.objectContaining({ screenName: 'A', tab: 'x', source: 'MOBILE_APP' })],
    ['SELECT_BENEFITS', { screenName: 'A', source: 'MOBILE_APP', pap_expiration_shown: '2030-01-31' }],
    ['SELECT_GO_SHOP', { screenName: 'A', source: 'MOBILE_APP' }],
    ['SELECT_GO_SHOP', { source: 'MOBILE_APP' }],
  ])
  expect(JSON.stringify(client.sent)).not.toContain('hunter2')
})
