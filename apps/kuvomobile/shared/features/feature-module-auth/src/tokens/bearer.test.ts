/*
 * Checks with tables of borderline values when a token is due for renewal and which headers yield
 * a token.
 */
import { extractToken, isValidBearerToken, shouldRefreshToken } from './bearer'

const NOW = Date.parse('2026-03-02T12:00:00Z')
const token = (claims: unknown) => `h.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.s`
/**
 * `exp` counts seconds, so 300,001 ms becomes a fraction and the margin is still tested to the
 * millisecond.
 */
const expiringIn = (ms: number) => token({ name: 'Íñigo ÿ?>', exp: (NOW + ms) / 1000 })

beforeEach(() => jest.useFakeTimers({ now: NOW }))
afterEach(() => jest.useRealTimers())

test.each([
  ['exactly five minutes', expiringIn(300_000), true],
  ['a millisecond more', expiringIn(300_001), false],
  ['less than nothing', expiringIn(-1000), true],
  ['no expiry', token({ sub: '1' }), false],
  ['an expiry of 0', token({ exp: 0 }), false],
  ['an expiry that is no number', token({ exp: 'soon' }), false],
  ['no readable payload', 'abc.%%%.def', false],
  ['no payload', 'abc', false],
])('a token with %s left is renewed before sending: %s', (_, bearer, expected) => {
  expect(shouldRefreshToken(bearer)).toBe(expected)
})

// null stands for an accepted header without a token: two spaces after Bearer make the second
// piece of the split empty. undefined stands for a header that isn't accepted.
test.each([
  ['Bearer abc', 'abc'],
  ['Bearer abc def', 'abc'],
  ['Bearer ', null],
  ['Bearer  abc', null],
  ['bearer abc', undefined],
  ['Basic abc', undefined],
  ['  ', undefined],
  [['Bearer abc'], undefined],
  [undefined, undefined],
])('the header %j holds the token %j', (header, expected) => {
  expect(isValidBearerToken(header) ? extractToken(header) : undefined).toBe(expected)
})
