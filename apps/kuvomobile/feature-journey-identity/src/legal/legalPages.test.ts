/*
 * Checks that a listed address comes back unchanged, while an added query, a foreign site, a
 * script address and a missing value give an empty string.
 */
import { toLegalPage } from './legalPages'
import { POLICY_LINKS } from './POLICY_LINKS'

test.each([
  [POLICY_LINKS.privacyPolicy, POLICY_LINKS.privacyPolicy],
  [`${POLICY_LINKS.privacyPolicy}?next=https://example.com`, ''],
  ['https://example.com', ''],
  ['javascript:alert(1)', ''],
  ['', ''],
  [undefined, ''],
])('asked for %s, the app shows "%s"', (uri, page) => expect(toLegalPage(uri)).toBe(page))
