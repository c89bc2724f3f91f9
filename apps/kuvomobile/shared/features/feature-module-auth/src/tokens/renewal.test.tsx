/*
 * Sends GraphQL and REST requests to a fake server and checks how often each goes out, how often
 * the token is renewed and when the session ends. A test usually lets backend() install the normal
 * answers, signs in with chosen tokens and then counts what the server has received. A handler
 * registered later for the same operation or path takes the place of the earlier one, so special
 * answers must come after backend().
 */
import { gql as document } from '@apollo/client'
import { HttpClient } from '@kuvo/data-access-request-client'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { AUTH_EVENTS } from '../events/AUTH_EVENTS'
import { doLogOut } from '../session/doLogOut'
import { dispatch, gqlClient, signIn, startAfresh, store, storedTokens, token } from '../testing/app'
import { refreshHttpInstanceToken } from './refreshHttpInstanceToken'

// Jest lifts these mocks above the imports, so the factory has to load the in-memory store itself
// with require.
jest.mock('../storage/secureStore', () => require('../testing/memorySecureStore'))
jest.mock('../session/cookies', () => ({ clearCookies: async () => true }))
jest.mock('../events/connection', () => ({ getConnection: async () => ({ isConnected: true }) }))

const server = fakeServer()
server.rest('POST', '/oauth/revoke', {})
server.rest('POST', Envs.LOGGER_API, {})

const REST = `${new URL(Envs.BFF_GQL_URI).origin}/clients`
const QUERY = document`query GetLoans { loans }`
const PAY = document`mutation Pay { pay }`

const queryLoans = () => gqlClient.query({ query: QUERY, fetchPolicy: 'no-cache' })
/**
 * Finds GraphQL requests by operation name and REST requests by the end of their URL, so
 * 'GetLoans' and '/clients' count the two roads separately.
 */
const sent = (name: string) =>
  server.requests.filter(({ operationName, url }) => operationName === name || url.endsWith(name))
const isLoggedIn = () => store.getState().auth.isLoggedIn

/** The backend takes only this product token; the exchange gives it for a valid access token. */
function backend({ accepts = token('new') } = {}) {
  const isValid = (headers: Record<string, string>) => headers.authorization === `Bearer ${accepts}`
  // GraphQL refuses inside the body of its answer, REST with status 401 below; each road of
  // renewal has its own sign to recognise.
  const expired = { errors: [{ message: 'jwt expired', extensions: { code: 'UNAUTHENTICATED' } }] }
  server.graphql('GetLoans', (_: unknown, { headers }) => (isValid(headers) ? { loans: 1 } : expired))
  server.graphql('Pay', (_: unknown, { headers }) => (isValid(headers) ? { pay: 1 } : expired))
  server.rest('GET', REST, ({ headers }) => (isValid(headers) ? { ok: true } : server.status(401, {})))
  // The exchange answers alike for whatever access token it gets; a test that needs a refusal
  // registers its own handler. The product token is the `kuvoauth` part of the cookie-like string.
  server.rest('POST', '/identity-management/login', {
    userId: 'ana',
    role: 'CLIENT_USER',
    kuvoTokenHeader: `Path=/; kuvoauth=${accepts}; Secure`,
  })
}

let events: string[]
beforeEach(async () => {
  // Installing again first ejects the interceptors of the previous test, so they don't pile up and
  // renew twice.
  await refreshHttpInstanceToken({ dispatch, appVersionUser: '5.1.0', clientId: 'ana' })
  events = []
  jest.spyOn(AppSessionMonitor, 'track').mockImplementation((event) => void events.push(event))
  jest.spyOn(console, 'log').mockImplementation()
})
afterEach(startAfresh)

test('ten requests that meet an expired token, on both roads, make one renewal and are sent again once each', async () => {
  backend()
  await signIn()
  const answers = await Promise.all(
    Array.from({ length: 10 }, (_, index) => (index % 2 ? queryLoans() : HttpClient.get(REST))),
  )
  expect(answers).toHaveLength(10)
  // refreshAuthLogic shares a renewal among REST requests only, so a single exchange shows that
  // GraphQL and REST don't renew separately.
  expect(sent('/identity-management/login')).toHaveLength(1)
  // Five requests of each kind go out twice, once with the refused token and once with the new
  // one: 5 × 2 = 10.
  expect([sent('GetLoans').length, sent('/clients').length]).toEqual([10, 10])
  expect(isLoggedIn()).toBe(true)
})

test('a refusal that arrives after the renewal makes no second one', async () => {
  const accepts = token('new')
  backend({ accepts })
  await signIn()
  let release = () => {}
  const held = new Promise<void>((resolve) => {
    release = resolve
  })
  // Only the first try is held back; the repeat must be answered at once.
  let isFirst = true
  server.graphql('GetSlow', async (_: unknown, { headers }) => {
    if (isFirst) {
      isFirst = false
      await held
    }
    return headers.authorization === `Bearer ${accepts}` ? { slow: 1 } : { errors: [{ message: 'jwt expired' }] }
  })
  const slow = gqlClient.query({ query: document`query GetSlow { slow }`, fetchPolicy: 'no-cache' })
  // This query renews the token while the slow one still waits with the old bearer. When the slow
  // one is then refused, its bearer differs from the current token, so it only takes over the new
  // one.
  await queryLoans()
  release()
  await expect(slow).resolves.toMatchObject({ data: { slow: 1 } })
  expect(sent('/identity-management/login')).toHaveLength(1)
})

test('a bearer that ends within five minutes is renewed before sending; a guest’s request goes out as it is', async () => {
  backend()
  // 290 seconds lie within the margin of 300, so the renewal comes first and the query goes out
  // just once.
  await signIn({ kuvoToken: token('old', 290) })
  await expect(queryLoans()).resolves.toMatchObject({ data: { loans: 1 } })
  expect(sent('GetLoans')).toHaveLength(1)

  await startAfresh()
  await expect(queryLoans()).rejects.toThrow('jwt expired')
  // This is still the exchange from before the sign-out; the guest's refusal has added none.
  expect(sent('/identity-management/login')).toHaveLength(1)
  expect(events).not.toContain(AUTH_EVENTS.AUTOMATIC_LOGOUT)
})

test('what the backend refuses after the renewal too reaches the caller, and is not sent a third time', async () => {
  backend()
  server.graphql('GetLoans', { errors: [{ message: 'x', extensions: { code: 'UNAUTHENTICATED' } }] })
  server.rest('GET', REST, () => server.status(401, {}))
  await signIn()
  await expect(queryLoans()).rejects.toThrow('x')
  await expect(HttpClient.get(REST)).rejects.toMatchObject({ response: { status: 401 } })
  // One first try and one repeat each. The error link doesn't handle the failure of its own
  // repeat, and the REST repeat goes through plainClient, which has no renewing interceptor.
  expect([sent('GetLoans').length, sent('/clients').length]).toEqual([2, 2])
})

test('a login that runs out is renewed also when the answer to the first try got lost', async () => {
  backend()
  const accepts = token('new')
  let tries = 0
  server.graphql('Pay', (_: unknown, { headers }) => {
    if (tries++ === 0) return server.drop()
    return headers.authorization === `Bearer ${accepts}` ? { pay: 1 } : { errors: [{ message: 'jwt expired' }] }
  })
  await signIn()
  const context = { headers: { 'x-kuvo-idempotency-key': 'key' } }
  await expect(gqlClient.mutate({ mutation: PAY, context })).resolves.toMatchObject({ data: { pay: 1 } })
  // The first try is lost, the second is repeated thanks to the idempotency key and refused as
  // expired, the third carries the new bearer. This needs the renewing link to stand outside the
  // repeating one, so that it sees the error of the repeat.
  expect(sent('Pay')).toHaveLength(3)
})

describe('the refresh token', () => {
  // With an expired access token the exchange alone is not enough: the refresh token has to be
  // spent first.
  const expired = () => ({ accessToken: token('old access', -10) })

  test('is used once and its successor stored; without a successor it stays', async () => {
    backend()
    let spent: string[] = []
    server.rest('POST', '/oauth/token', ({ body }) => {
      spent.push(body.refresh_token)
      // The new access token has expired on arrival, so a second renewal would have to spend a
      // refresh token again and would show up in `spent`. After the first call the length is 1,
      // which makes the successor refresh-2.
      return { access_token: token('short', -10), refresh_token: `refresh-${spent.length + 1}` }
    })
    await signIn({ ...expired(), refreshToken: 'refresh-1' })
    await Promise.all([queryLoans(), queryLoans(), HttpClient.get(REST)])
    expect(spent).toEqual(['refresh-1'])
    expect(storedTokens().refreshToken).toBe('refresh-2')

    spent = []
    // This answer names no successor, so refresh-2 must stay stored beside the new access token.
    server.rest('POST', '/oauth/token', { access_token: token('new access') })
    await signIn({ ...expired(), refreshToken: 'refresh-2' })
    await queryLoans()
    expect(storedTokens()).toEqual({ accessToken: token('new access'), refreshToken: 'refresh-2' })
  })

  test('whose answer takes too long is waited for, not sent again', async () => {
    // The fake clock also runs on with real time, so short waits still end by themselves, while
    // the 25 seconds are skipped by hand.
    jest.useFakeTimers({ advanceTimers: true, now: Date.now() })
    backend()
    server.rest('POST', '/oauth/token', async () => {
      await server.delay(25_000)
      return { access_token: token('new access'), refresh_token: 'refresh-2' }
    })
    await signIn({ ...expired(), kuvoToken: token('old') })
    const answer = queryLoans()
    await jest.advanceTimersByTimeAsync(26_000)
    await expect(answer).resolves.toMatchObject({ data: { loans: 1 } })
    expect(sent('/oauth/token')).toHaveLength(1)
    jest.useRealTimers()
  })

  test('renewed when the person has just logged out is thrown away', async () => {
    backend()
    let release = () => {}
    const held = new Promise<void>((resolve) => {
      release = resolve
    })
    server.rest('POST', '/oauth/token', async () => {
      await held
      return { access_token: token('new access'), refresh_token: 'refresh-2' }
    })
    await signIn(expired())
    // The error is caught at once and becomes the value of `answer`, because the rejection may
    // come long before the test awaits it.
    const answer = queryLoans().catch((error) => error)
    // The logout must fall between the sending of the refresh request and its answer, so the test
    // waits until the server has received it.
    while (sent('/oauth/token').length === 0) await server.delay(1)
    await dispatch(doLogOut({ isIntentional: true }))
    release()
    expect(await answer).toBeInstanceOf(Error)
    expect(storedTokens()).toBeNull()
    expect(isLoggedIn()).toBe(false)
    // An automatic logout would dispatch doLogOut without the intentional flag and log its event;
    // neither may follow a logout that the person chose.
    expect(store.getState().auth.isIntentionalLogout).toBe(true)
    expect(events).not.toContain(AUTH_EVENTS.AUTOMATIC_LOGOUT)
  })
})

describe('a renewal that fails', () => {
  // Two requests on each road wait for the renewal together; allSettled collects all four outcomes
  // though they reject.
  const all = () => Promise.allSettled([queryLoans(), queryLoans(), HttpClient.get(REST), HttpClient.get(REST)])
  const refuseRefresh = () =>
    server.status(403, { error: 'invalid_grant', error_description: 'Unknown or invalid refresh token.' })
  const exchange = '/identity-management/login'

  // In these cases the answer itself rules out going on with the login: the tokens are refused, or
  // the exchange succeeds without giving a product token.
  test.each<[string, string, () => unknown]>([
    ['the provider refuses the refresh token', '/oauth/token', refuseRefresh],
    ['the exchange refuses the access token', exchange, () => server.status(401, {})],
    ['the exchange brings no product token', exchange, () => ({ userId: 'ana', kuvoTokenHeader: 'Path=/' })],
  ])('ends the session once when %s', async (_, path, answer) => {
    backend()
    server.rest('POST', '/oauth/token', { access_token: token('new access'), refresh_token: 'refresh-2' })
    // For '/oauth/token' this replaces the good answer of the line above; for the exchange that
    // answer stays, so the failure comes one step later.
    server.rest('POST', path, answer)
    await signIn({ accessToken: token('old access', -10) })
    const results = await all()
    expect(results.map(({ status }) => status)).toEqual(Array(4).fill('rejected'))
    expect(isLoggedIn()).toBe(false)
    // The first failure ends the session. The others then find that currentSession() has changed
    // and don't end it again.
    expect(events.filter((event) => event === AUTH_EVENTS.AUTOMATIC_LOGOUT)).toHaveLength(1)
    // Two requests of each kind, sent once each: without a new token nothing is repeated.
    expect([sent('GetLoans').length, sent('/clients').length]).toEqual([2, 2])
  })

  test('for want of tokens ends the session too', async () => {
    backend()
    await signIn({ accessToken: '' })
    await all()
    expect(isLoggedIn()).toBe(false)
  })

  // None of these answers says anything about the tokens. The status alone doesn't decide: a 403
  // with `invalid_grant` ends the session above, while a 403 with a blocking page or a plain
  // message leaves it alone here.
  test.each<[string, string, () => unknown]>([
    ['the connection is lost', exchange, server.drop],
    ['the exchange fails', exchange, () => server.status(500, {})],
    ['something else answers in its place', exchange, () => '<html>Log in to this network</html>'],
    ['the provider fails', '/oauth/token', () => server.status(500, {})],
    ['a firewall stands before the provider', '/oauth/token', () => server.status(403, '<html>Blocked</html>')],
    ['a firewall stands before the exchange', exchange, () => server.status(403, { message: 'Forbidden' })],
  ])('leaves the person logged in when %s', async (_, path, answer) => {
    backend()
    server.rest('POST', '/oauth/token', { access_token: token('new access'), refresh_token: 'refresh-2' })
    server.rest('POST', path, answer)
    await signIn({ accessToken: token('old access', -10) })
    const results = await all()
    expect(results.map(({ status }) => status)).toEqual(Array(4).fill('rejected'))
    expect(isLoggedIn()).toBe(true)
    expect(storedTokens()).not.toBeNull()

    // Once the way is clear again, so is the session.
    backend()
    // backend() restores the exchange but doesn't touch '/oauth/token', so its failing handler has
    // to be replaced separately.
    server.rest('POST', '/oauth/token', { access_token: token('new access'), refresh_token: 'refresh-3' })
    await expect(queryLoans()).resolves.toMatchObject({ data: { loans: 1 } })
  })
})

test('a token that the backend refuses though it looks valid here is renewed before giving up', async () => {
  backend()
  server.rest('POST', '/oauth/token', { access_token: token('new access'), refresh_token: 'refresh-2' })
  const accept = { userId: 'ana', role: 'CLIENT_USER', kuvoTokenHeader: `kuvoauth=${token('new')}` }
  // The exchange refuses the stored access token although it hasn't expired, and takes only the
  // one that a refresh brings. A first 401 from here must therefore lead to a refresh and a second
  // exchange, not to a logout.
  server.rest('POST', '/identity-management/login', ({ headers }) =>
    headers.authorization === `Bearer ${token('new access')}` ? accept : server.status(401, {}),
  )
  await signIn()
  await expect(queryLoans()).resolves.toMatchObject({ data: { loans: 1 } })
})

test('after another failure only queries and mutations with an idempotency key are sent again', async () => {
  backend()
  for (const name of ['GetLoans', 'Pay']) server.graphql(name, server.drop)
  // The product token is the one backend() accepts, so the dropped connection is the only failure
  // and no renewal blurs the counts.
  await signIn({ kuvoToken: token('new') })
  const pay = (headers: Record<string, string>) => gqlClient.mutate({ mutation: PAY, context: { headers } })
  await expect(queryLoans()).rejects.toThrow()
  await expect(pay({ 'x-kuvo-idempotency-key': '1' })).rejects.toThrow()
  expect([sent('GetLoans').length, sent('Pay').length]).toEqual([2, 2])
  await expect(pay({})).rejects.toThrow()
  // Two tries came from the mutation with a key; the one without adds a single try.
  expect(sent('Pay')).toHaveLength(3)
})

test('another service’s 401 ends no session', async () => {
  await signIn()
  server.rest('GET', 'https://storefront.example/cart', () => server.status(401, {}))
  // isOwnService turns this address down, so the interceptor passes the 401 on without a renewal.
  await expect(HttpClient.get('https://storefront.example/cart')).rejects.toMatchObject({ response: { status: 401 } })
  expect(isLoggedIn()).toBe(true)
})

test('a request of the last person is never sent again as the next one’s', async () => {
  // The next person's token would be accepted, so a wrongly repeated request would succeed and be
  // noticed.
  backend({ accepts: token('luis') })
  const expired = { errors: [{ message: 'jwt expired' }] }
  let release = () => {}
  const held = new Promise<void>((resolve) => {
    release = resolve
  })
  server.graphql('Pay', async () => {
    await held
    return expired
  })
  server.rest('GET', REST, async () => {
    await held
    return server.status(401, {})
  })
  await signIn({ kuvoToken: token('ana') })
  // Each outcome becomes a word at once, so neither rejection goes unhandled while the people
  // change places.
  const requests = [gqlClient.mutate({ mutation: PAY }), HttpClient.get(REST)].map((request) =>
    request.then(
      () => 'answered',
      () => 'failed',
    ),
  )
  // Both requests must have reached the server under the first person before the logout, or they
  // would not be in flight when the session changes.
  while (sent('Pay').length + sent('/clients').length < 2) await server.delay(1)
  await dispatch(doLogOut())
  await signIn({ kuvoToken: token('luis') })
  release()
  expect(await Promise.all(requests)).toEqual(['failed', 'failed'])
  expect([sent('Pay').length, sent('/clients').length]).toEqual([1, 1])
  expect(isLoggedIn()).toBe(true)
})

test('an unauthorised answer with its own HTTP status renews the token too', async () => {
  const accepts = token('new')
  backend({ accepts })
  // The refusal reaches the client as a failed HTTP answer instead of errors in a successful one,
  // and must still be recognised as unauthorised.
  server.graphql('GetLoans', (_: unknown, { headers }) =>
    headers.authorization === `Bearer ${accepts}`
      ? { loans: 1 }
      : server.status(401, { errors: [{ message: 'jwt expired' }] }),
  )
  await signIn()
  await expect(queryLoans()).resolves.toMatchObject({ data: { loans: 1 } })
  expect(sent('GetLoans')).toHaveLength(2)
})
