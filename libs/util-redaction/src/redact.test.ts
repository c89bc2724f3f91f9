import { redact } from '.'

const jwt = 'eyJhbGciOiJIUzI1NiJ9.eyJzdWIiOiI3In0.c2lnbmF0dXJl-_x'
const key = 'c2FuZGJveC1rZXktc2FuZGJveC1rZXktc2FuZGJveCE='
const hash = '5a4db0c5'.repeat(8)

test.each([
  ['a token by its form', `login with ${jwt} failed`, [jwt]],
  ['a bearer', 'sent Bearer abc.def~1 to the server', ['abc.def~1']],
  ['a field', { user: { newPassword: 'hunter2', refresh_token: 'r-1' }, otp: 123456 }, ['hunter2', 'r-1', '123456']],
  ['headers', { 'x-kuvo-gateway-hash': 'g-1', 'x-oms-kuvo-token': 'o-1', 'Set-Cookie': 'c-1' }, ['g-1', 'o-1', 'c-1']],
  [
    'listed headers',
    [
      ['Authorization', 'Basic dXNlcg'],
      ['cookie', 'a=c-1; b=c-2'],
    ],
    ['dXNlcg', 'c-1', 'c-2'],
  ],
  ['named values', [{ name: 'client_secret', value: 's-1' }], ['s-1']],
  ['a Headers object', { headers: new Headers({ authorization: 'Basic dXNlcg' }) }, ['dXNlcg']],
  [
    'JSON inside a text',
    { body: JSON.stringify({ input: { otp: '123456', password: 'a "b' } }) },
    ['123456', 'a \\"b'],
  ],
  ['JSON inside JSON', JSON.stringify({ body: JSON.stringify({ clientSecret: 's-1' }) }), ['s-1']],
  ['cut JSON', '{"accessToken":"t-1","password":"a b c","user":{"na', ['t-1', 'b c']],
  ['escaped JSON in a line', 'body {\\"password\\":\\"hunter2\\"} sent', ['hunter2']],
  ['a form', 'grant_type=refresh_token&refresh_token=r-1&client_secret=s%201', ['r-1', 's%201']],
  ['an address', 'GET https://a.co/x?page=2&access_token=t-1#id_token=t-2', ['t-1', 't-2']],
  ['a signed address', { url: 'https://a.co/photos/1?X-Amz-Signature=s-1&x=2' }, ['s-1']],
  ['a signed address by its field', { getSignedUrl: { signedUrl: 'https://a.co/1.pdf?sig=s-1' } }, ['s-1']],
  ['what a stranger’s code holds', { input: { qrPayload: 'x-1' } }, ['x-1']],
  ['header lines', 'Cookie: a=c-1; b=c-2\r\nAuthorization: Basic dXNlcg==\r\nHost: a', ['c-1', 'c-2', 'dXNlcg']],
  ['a one-time code in words', 'Tu código es 123456. Your code is: 7654', ['123456', '7654']],
  ['a one-time code by its field', { code: '123456', verification_code: 7654 }, ['123456', '7654']],
  ['keys', `key ${key} and ${hash}`, [key, hash]],
  ['settings', { SPLIT_KEY_CO: 'k-1', AMPLITUDE_API_KEY: 'k-2', apiKey: 'k-3' }, ['k-1', 'k-2', 'k-3']],
  ['a map', new Map([['cvv', '999']]), ['999']],
])('blanks %s', (_, value, secrets) => {
  const before = JSON.stringify(value)
  const result = JSON.stringify(redact(value))
  for (const secret of secrets) expect(result).not.toContain(secret)
  expect(result).toContain('[redacted]')
  expect(JSON.stringify(value)).toBe(before)
  expect(JSON.stringify(redact(redact(value)))).toBe(result)
})

test.each([
  [{ hasPassword: true, hasToken: false, otpMethod: 'SMS', passwordError: 'too short', token: null }],
  [{ code: 'UNAUTHENTICATED', status: 401, bankCode: '1007', at: new Date(0), list: [1, 'dos'] }],
  [{ screen: 'ShoppingCart', shipping: 'free', spinning: 'wheel', queryKey: 'home', sessionId: 'f3b1' }],
  [{ LOGIN_WITH_PASSWORD_RELEASE: 'on', togglesOn: ['LOGIN_WITH_PASSWORD_RELEASE', 'ENABLE_SPRIG'] }],
  ['{ "pretty": [1, 2] }'],
  ['GET https://a.co/x?page=2 answered 500 at 10:20:30'],
  ['000-022: request failed, status code 500'],
])('leaves %j alone', (value) => {
  expect(redact(value)).toEqual(value)
})

test('keeps an error an error', () => {
  const cause = Object.assign(new TypeError(`refused ${jwt}`), { config: { headers: { Authorization: 'Bearer t-1' } } })
  const result = redact(new Error('password=hunter2', { cause }))
  expect(result).toBeInstanceOf(Error)
  expect(result.message).toBe('password=[redacted]')
  expect(result.stack).not.toContain('hunter2')
  expect(result.cause).toBeInstanceOf(TypeError)
  expect(JSON.stringify(result.cause)).toBe('{"config":{"headers":{"Authorization":"[redacted]"}}}')
})

test('survives cycles, throwing getters and long texts', () => {
  const parent: Record<string, unknown> = { password: 'hunter2' }
  parent.child = { parent }
  expect(redact(parent)).toEqual({ password: '[redacted]', child: { parent: '[circular]' } })

  const broken = {
    get token(): string {
      throw new Error('no')
    },
  }
  expect(redact(broken)).toBe('[unreadable]')

  const picture = 'Ab9+/'.repeat(400_000)
  const start = performance.now()
  expect(redact({ picture })).toEqual({ picture })
  expect(performance.now() - start).toBeLessThan(1000)
})
