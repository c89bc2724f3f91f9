import { fakeServer, settled } from '@kuvo/util-fake-server'
import type { AppSessionMonitor as Monitor } from './AppSessionMonitor'
import { requestSanitizer } from './requestSanitizer'

// The first screen stands when the test wants to see what was sent.
let mockShowFirstScreen = () => {}
jest.mock('@kuvo/utils', () => {
  const shown = new Promise<void>((resolve) => {
    mockShowFirstScreen = resolve
  })
  return { afterFirstScreen: () => shown, delay: () => Promise.resolve() }
})

const server = fakeServer()

// The recorder wraps `fetch` and the console once per process, so each test loads the monitor anew.
async function freshMonitor() {
  jest.resetModules()
  const { AppSessionMonitor } = await import('./AppSessionMonitor')
  return AppSessionMonitor
}

function recordingOf(monitor: typeof Monitor) {
  server.rest('POST', '/sinks/session-recording', {})
  monitor.setProvider('LOGROCKET')
  monitor.initRecord('org/app')
}

async function recorded() {
  // Answers are read into the recording after their requests.
  await settled()
  mockShowFirstScreen()
  await settled()
  return server.requests
    .filter(({ url }) => url.endsWith('/sinks/session-recording'))
    .flatMap(({ body }) => body.entries)
}

const { warn, error } = console
afterEach(() => Object.assign(console, { warn, error }))

test('before the switch nothing is reported and actions pass through', async () => {
  const monitor = await freshMonitor()
  monitor.track('EVENT')
  monitor.captureException(new Error('lost'))
  const next = jest.fn(() => 'done')
  expect(monitor.reduxMiddleware()({})(next)({ type: 'auth/login' })).toBe('done')
  expect(next).toHaveBeenCalledWith({ type: 'auth/login' })
  expect(await recorded()).toEqual([])
})

test('records reports, actions and requests without their secrets', async () => {
  const monitor = await freshMonitor()
  recordingOf(monitor)
  server.rest('POST', '/oauth/token', { access_token: 'secret-access', scope: 'all' })

  const dispatched: unknown[] = []
  const action = { type: 'auth/setToken', payload: { accessToken: 'secret-state', role: 'LEAD' } }
  monitor.reduxMiddleware()({})((passed) => dispatched.push(passed))(action)
  monitor.track('OPENED', { screen: 'home', nothing: undefined, list: [1, 2] })
  monitor.track('BARE')
  monitor.setProperties({ kuvoSessionId: 'session-1' })
  monitor.captureException(new Error('broken'), { tags: { module: 'auth' } })
  const response = await fetch('http://127.0.0.1:4000/oauth/token?code=secret-code', {
    method: 'POST',
    headers: { Authorization: 'Bearer secret-bearer', 'x-oms-kuvo-token': 'secret-oms', accept: 'json' },
    body: JSON.stringify({ refresh_token: 'secret-refresh', otp: '123456', country: 'co' }),
  })

  expect(dispatched).toEqual([action])
  expect(await response.json()).toEqual({ access_token: 'secret-access', scope: 'all' })
  const entries = await recorded()
  expect(JSON.stringify(entries)).not.toMatch(/secret-|123456/)
  expect(entries).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ type: 'action', action: expect.objectContaining({ type: 'auth/setToken' }) }),
      expect.objectContaining({ type: 'track', event: 'OPENED', properties: { screen: 'home', list: '[1,2]' } }),
      expect.objectContaining({ type: 'exception', message: 'broken', tags: { module: 'auth' } }),
      expect.objectContaining({
        type: 'request',
        status: 200,
        request: expect.objectContaining({ headers: expect.objectContaining({ authorization: '', accept: 'json' }) }),
      }),
    ]),
  )
})

test('a report that fails neither reaches the caller nor takes others with it', async () => {
  const monitor = await freshMonitor()
  recordingOf(monitor)
  console.warn = () => {}
  const fail = () => {
    throw new Error('no')
  }
  monitor.captureException(Object.defineProperty(new Error(), 'message', { get: fail }))
  monitor.captureMessage('strange', { extra: { strange: { toJSON: fail } } })
  monitor.track('AFTER')
  expect(server.requests).toEqual([])
  expect(await recorded()).toContainEqual(expect.objectContaining({ event: 'AFTER' }))
})

test('a start with somebody logged in sends nothing before its first screen, and then each one’s own', async () => {
  const monitor = await freshMonitor()
  recordingOf(monitor)
  monitor.track('BEFORE')
  monitor.identify('ana')
  monitor.track('AFTER')
  await settled()
  expect(server.requests).toEqual([])
  await recorded()
  const sent = server.requests.map(({ body: { userId, entries } }) => [
    userId,
    entries.flatMap(({ event }: { event?: string }) => event ?? []),
  ])
  expect(sent).toEqual([
    [undefined, ['BEFORE']],
    ['ana', ['AFTER']],
  ])
})

describe('request sanitiser', () => {
  test('masks passwords at any depth and keeps the rest', () => {
    const body = JSON.stringify({ user: { password: { old: 'a', new: 'b' } }, list: [{ password: 'c' }], amount: 5 })
    expect(JSON.parse(requestSanitizer({ body }).body as string)).toEqual({
      user: { password: '***' },
      list: [{ password: '***' }],
      amount: 5,
    })
  })

  test.each([
    { operationName: 'addBreBKey', variables: { input: { value: '3001234567' } } },
    { data: { getAccountBreBKeys: { keysAlreadyRegistered: [{ registeredKey: { value: '3001234567' } }] } } },
  ])('leaves out who can be paid by which number: %j', (content) => {
    expect(requestSanitizer({ body: JSON.stringify(content) }).body).toBeUndefined()
  })

  test('leaves out what is not JSON', () => {
    console.error = jest.fn()
    expect(requestSanitizer({ body: 'grant_type=refresh_token&refresh_token=abc' }).body).toBeUndefined()
    expect(requestSanitizer({ body: new Uint8Array(3) }).body).toBeUndefined()
    expect(console.error).toHaveBeenCalledTimes(1)
    expect(JSON.stringify(jest.mocked(console.error).mock.calls)).not.toContain('grant')
  })
})
