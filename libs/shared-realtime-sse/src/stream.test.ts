import { buildSSEUrl } from './buildSSEUrl'
import { SSE_BASE_URL } from './constants'
import { createConnection, type SSEOptions } from './createConnection'
import { parseSSEMessage } from './parseSSEMessage'

const base = `${SSE_BASE_URL}/sse/a%2Fb`

test.each([
  [{}, `${base}/snapshot`],
  [{ mode: 'history', limit: 0 }, `${base}/history?limit=100`],
  [{ mode: 'from', eventId: '7&8', limit: 5 }, `${base}/from/7%268?limit=5`],
  [{ mode: 'from', eventId: '' }, `${base}/snapshot`],
] as const)('%o asks for %s', (place, url) => expect(buildSSEUrl({ processId: 'a/b', ...place })).toBe(url))

test.each([
  ['{"eventId":"1"}', 'message'],
  ['[]', 'message'],
  ['{"error":null}', 'error'],
  ['null', 'parse-error'],
  ['"text"', 'parse-error'],
  ['{', 'parse-error'],
  ['', 'parse-error'],
])('%s is a %s', (data, type) => expect(parseSSEMessage({ data }).type).toBe(type))

/** A gateway whose streams the test writes to, breaks off and refuses. */
function gateway() {
  const requests: { url: string; headers: Record<string, string> }[] = []
  const streams: ReadableStreamDefaultController<Uint8Array>[] = []
  let refuses = false
  globalThis.fetch = (async (url: string, { headers, signal }: RequestInit) => {
    requests.push({ url, headers: headers as Record<string, string> })
    if (refuses) return new Response(null, { status: 503 })
    const body = new ReadableStream<Uint8Array>({ start: (stream) => void streams.push(stream) })
    signal?.addEventListener('abort', () => streams.at(-1)?.error(new Error('aborted')))
    return new Response(body)
  }) as typeof fetch
  return {
    requests,
    refuse: () => {
      refuses = true
    },
    async send(bytes: Uint8Array) {
      streams.at(-1)?.enqueue(bytes)
      await jest.advanceTimersByTimeAsync(0)
    },
    async breakOff() {
      streams.at(-1)?.close()
      await jest.advanceTimersByTimeAsync(0)
    },
  }
}

const event = (message: object) => new TextEncoder().encode(`data: ${JSON.stringify(message)}\n\n`)
const realFetch = globalThis.fetch
beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  globalThis.fetch = realFetch
})

async function open(options: Partial<SSEOptions> = {}) {
  const server = gateway()
  const told: string[] = []
  const connection = createConnection(() => ({
    processId: 'p',
    mode: 'history',
    onMessage: ({ eventId, name }) => told.push(`${eventId} ${name}`),
    onError: () => told.push('error'),
    onClose: () => told.push('close'),
    ...options,
  }))
  connection.connect()
  await jest.advanceTimersByTimeAsync(0)
  return { server, told, connection }
}

test('a message arrives whole, wherever the network cuts it', async () => {
  const { server, told } = await open()
  const bytes = event({ eventId: 1, name: 'Teléfono' })
  // In the middle of a letter.
  const cut = bytes.indexOf(0xa9)
  await server.send(bytes.slice(0, cut))
  expect(told).toEqual([])
  await server.send(bytes.slice(cut))
  expect(told).toEqual(['1 Teléfono'])
  expect(server.requests[0]?.headers).toMatchObject({ 'X-Origin': 'MOBILE', Authorization: 'Bearer ' })
})

test('a stream that broke off goes on after the last message, and gives up after five attempts in a row', async () => {
  const { server, told, connection } = await open()
  await server.send(event({ eventId: 4, name: 'a' }))
  await server.breakOff()
  expect(connection.getState().connectionState).toBe('reconnecting')
  await jest.advanceTimersByTimeAsync(3000)
  expect(server.requests.at(-1)?.url).toMatch(/\/p\/from\/4\?limit=100$/)
  expect(connection.getState()).toMatchObject({ connectionState: 'connected', reconnectAttempts: 0 })

  server.refuse()
  await server.breakOff()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(server.requests).toHaveLength(2 + 5)
  expect(connection.getState().connectionState).toBe('disconnected')
  expect(told.filter((word) => word === 'close')).toHaveLength(1)
})

test('nothing is heard after a message that ends it, or once it is closed', async () => {
  const { server, told, connection } = await open({ isTerminalMessage: ({ name }) => name === 'end' })
  await server.send(new Uint8Array([...event({ eventId: 1, name: 'end' }), ...event({ eventId: 2, name: 'late' })]))
  expect(told).toEqual(['1 end', 'close'])
  expect(connection.getState().messages).toHaveLength(1)

  connection.connect()
  await jest.advanceTimersByTimeAsync(0)
  connection.close()
  await jest.advanceTimersByTimeAsync(10_000)
  expect(server.requests).toHaveLength(2)
  expect(told).toEqual(['1 end', 'close'])
})

test('without a process there is nothing to hear', async () => {
  const { server, told } = await open({ processId: '' })
  expect(told).toEqual(['error'])
  expect(server.requests).toEqual([])
})
