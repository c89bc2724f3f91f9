/*
 * Checks `HttpClient` against a fake server: bodies, cookies, common headers, failures and the
 * choice of own services. The common headers matter most here: they may go to own services only,
 * must not show up in errors, and must be current when a failed request is sent again.
 */
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import axios, { type AxiosError } from 'axios'
import { HttpClient, isOwnService } from '.'

const server = fakeServer()
const login = `${Envs.IDENTITY_MANAGEMENT_CO_URI}/login`

// Common headers outlive a test because they are kept for the whole module.
afterEach(() => {
  for (const name of ['Authorization', 'x-kuvo-session-id']) HttpClient.removeCommonHeader(name)
})

test('sends JSON and answers with the body', async () => {
  server.rest('POST', login, { userId: '7' })
  await expect(HttpClient.post(login, { device: 'ñ' })).resolves.toEqual({ userId: '7' })
  expect(server.requests[0]).toMatchObject({ body: { device: 'ñ' }, headers: { 'content-type': 'application/json' } })
})

test('what logs in here leaves no cookies to the pages in the app', async () => {
  server.rest('POST', login, {})
  const send = jest.spyOn(globalThis, 'fetch')
  await HttpClient.post(login, {})
  // A `Request` built from the same arguments tells which credentials `fetch` would use. Had
  // nothing been sent, the fallback would have the default credentials and fail the check.
  expect(new Request(...(send.mock.lastCall ?? [login])).credentials).toBe('omit')
})

// The second `Authorization` replaces the first, and names match in any case, for the request's
// own header as well as for removal. An own address inside the query of another host doesn't make
// that host an own service.
test('common headers reach own services only, each once, and a request’s own header wins', async () => {
  server.rest('GET', /./, {})
  HttpClient.setCommonHeader('Authorization', 'Bearer old')
  HttpClient.setCommonHeader('Authorization', 'Bearer app')
  HttpClient.setCommonHeader('x-kuvo-session-id', 'session')

  await HttpClient.get(login)
  await HttpClient.get(login, { headers: { authorization: 'Bearer provider' } })
  await HttpClient.get('https://storefront.example/checkout')
  await HttpClient.get(`https://storefront.example/?next=${login}`)
  HttpClient.removeCommonHeader('authorization')
  await HttpClient.get(login)

  expect(server.requests.map(({ headers }) => [headers.authorization, headers['x-kuvo-session-id']])).toEqual([
    ['Bearer app', 'session'],
    ['Bearer provider', 'session'],
    [undefined, undefined],
    [undefined, undefined],
    [undefined, 'session'],
  ])
})

test('a failed request tells status and options but no common header, and sent again it carries the current ones', async () => {
  server.rest('GET', login, ({ headers }) =>
    headers.authorization === 'Bearer new' ? { ok: true } : server.status(401, { message: 'expired' }),
  )
  HttpClient.setCommonHeader('Authorization', 'Bearer old')
  const request = HttpClient.get(login, { headers: { mine: '1' } })
  // Turns the outcome round: a success fails the test, and the failure becomes the value to look
  // at.
  const error: AxiosError = await request.then(
    () => Promise.reject(new Error('no failure')),
    (reason) => reason,
  )

  expect(error.response).toMatchObject({
    status: 401,
    data: { message: 'expired' },
    config: { headers: { mine: '1' } },
  })
  // Covers the error and its response, as both carry a config that could end up in a log.
  expect(JSON.stringify([error, error.response])).not.toContain('Bearer old')

  HttpClient.setCommonHeader('Authorization', 'Bearer new')
  // A plain axios instance is enough, because the failed config brings along the adapter that adds
  // the common headers.
  await expect(axios.create().request(error.config ?? {})).resolves.toMatchObject({ data: { ok: true } })
})

test('a lost connection rejects', async () => {
  server.rest('GET', login, server.drop)
  await expect(HttpClient.get(login)).rejects.toThrow()
})

// Text added after the path leaves the host as it was, so the address is still own; added to the
// origin it makes another host. What stands before an `@` is not the host either, and relative or
// empty addresses belong to nobody.
test.each([
  [Envs.BFF_GQL_URI, true],
  [`${Envs.BFF_GQL_URI}.evil.example`, true],
  [`${new URL(Envs.BFF_GQL_URI).origin}.evil.example/graphql`, false],
  ['https://example.com@evil.example', false],
  ['/relative', false],
  ['', false],
])('%s is an own service: %s', (address, expected) => {
  expect(isOwnService(address)).toBe(expected)
})

test('the settings say which services are own: the shop’s accounts have a host of their own', () => {
  // Loads `isOwnService` afresh with these settings, apart from the copy imported above. The empty
  // address among them must not make other hosts own.
  jest.isolateModules(() => {
    const Installation = { CLIENT_ACCOUNT_URL: 'https://accounts.example/v1', CLIENT_STATUS_URL: '' }
    jest.doMock('@kuvo/util-environment', () => ({ Envs: {}, Installation }))
    const { isOwnService } = require('./isOwnService') as typeof import('./isOwnService')
    expect(['https://accounts.example/v1/7', 'https://shop.example/'].map(isOwnService)).toEqual([true, false])
  })
})
