/*
 * Checks which addresses the in-app browser lets through, with the settings replaced by two known
 * hosts. The first test covers how a setting is cut down to a host, the second what happens to
 * whole addresses, with one extra host passed in as a caller would.
 */
import { ALLOWED_HOSTS, isAllowedUrl } from './isAllowedUrl'

// ALLOWED_HOSTS is worked out when its module loads, so the settings must be replaced before that;
// Jest lifts this call above the import. The rest of the package stays real, so the actual
// isAllowedWebPage is under test.
jest.mock('@kuvo/util-environment', () => ({
  ...jest.requireActual('@kuvo/util-environment'),
  Envs: { KUVO_DOMAIN: 'https://kuvo.example/app', VTEX_BASE_URL: 'shop.example' },
}))

test('the allowed hosts follow from the settings', () => {
  expect(ALLOWED_HOSTS).toEqual(['kuvo.example', 'shop.example'])
})

test.each([
  ['https://kuvo.example/terminos', true],
  ['https://a.b.shop.example:8443/x', true],
  ['https://partner.example', true],
  ['https://notkuvo.example', false],
  ['https://kuvo.example.evil.example', false],
  ['https://kuvo.example@evil.example', false],
  ['http://kuvo.example', false],
  ['javascript://kuvo.example/%0aalert(1)', false],
  ['file://kuvo.example/etc/hosts', false],
  ['/terminos', false],
  ['', false],
])('%s: %p', (address, isAllowed) => {
  expect(isAllowedUrl(address, ['partner.example'])).toBe(isAllowed)
})
