/*
 * Pins how two version texts turn into a status, from equal ones to an installed version that is
 * ahead.
 */
import { checkVersionStatus } from './checkVersionStatus'

// An empty version has NaN as its major, which is neither less nor greater, so the minors decide:
// 0 against 3 is twoOrMoreBehind.
test.each([
  ['1.4.0', '1.4.7', 'current'],
  ['1.4', '1.5', 'oneBehind'],
  ['1.9', '1.10', 'oneBehind'],
  ['1', '1.1', 'oneBehind'],
  ['1.4', '1.9', 'twoOrMoreBehind'],
  ['1.9', '2.0', 'twoOrMoreBehind'],
  ['2.0', '1.9', undefined],
  ['1.5', '1.4', undefined],
  ['1.4', undefined, 'current'],
  ['', '', 'current'],
  ['', '1.3', 'twoOrMoreBehind'],
])('installed "%s", in the store "%s": %s', (userVersion, storeVersion, status) =>
  expect(checkVersionStatus({ userVersion, storeVersion })).toBe(status),
)
