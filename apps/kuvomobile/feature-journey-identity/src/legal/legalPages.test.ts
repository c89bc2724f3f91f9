import { staysOnHost, toLegalPage } from './legalPages'
import { POLICY_LINKS } from './POLICY_LINKS'

const { origin } = new URL(POLICY_LINKS.privacyPolicy)

test.each([
  [POLICY_LINKS.privacyPolicy, POLICY_LINKS.privacyPolicy],
  [`${POLICY_LINKS.privacyPolicy}?next=https://example.com`, ''],
  ['https://example.com', ''],
  ['javascript:alert(1)', ''],
  ['', ''],
  [undefined, ''],
])('asked for %s, the app shows "%s"', (uri, page) => expect(toLegalPage(uri)).toBe(page))

test.each([
  [`${origin}/another`, true],
  ['about:blank', true],
  ['https://example.com', false],
  [`${origin}.example.com`, false],
  ['intent://scan', false],
])('a link to %s is followed inside the page: %s', (next, isFollowed) =>
  expect(staysOnHost(POLICY_LINKS.privacyPolicy, next)).toBe(isFollowed),
)
