import { type MarketplaceAwarenessState, shouldShowTooltip } from './shouldShowTooltip'

const now = new Date('2026-03-10T15:00:00Z')
const HOUR = 3_600_000
const ago = (ms: number) => now.getTime() - ms
const nothing: MarketplaceAwarenessState = { suppressed: false, dismissCount: 0, impressions: [] }

test.each<[string, Partial<MarketplaceAwarenessState>, boolean]>([
  ['nothing has happened yet', {}, true],
  ['it was followed', { suppressed: true }, false],
  ['it was closed twice', { dismissCount: 2 }, true],
  ['it was closed three times', { dismissCount: 3 }, false],
  ['it was shown twice, long ago', { impressions: [ago(99 * HOUR), ago(98 * HOUR)] }, true],
  ['it was shown three times, long ago', { impressions: [1, 2, 3] }, false],
  ['it was shown 48 hours ago', { impressions: [new Date(ago(48 * HOUR)).toISOString()] }, true],
  ['it was shown a minute later', { impressions: [ago(48 * HOUR - 60_000)] }, false],
  ['nobody can read when it was shown', { impressions: ['?'] }, true],
  ['the shop was visited 7 days ago', { lastVisit: ago(168 * HOUR) }, false],
  ['the shop was visited a moment earlier', { lastVisit: ago(168 * HOUR + 1) }, true],
  ['the clock was set back after a visit', { lastVisit: ago(-HOUR) }, false],
  ['the clock was set back after it was shown', { impressions: [ago(-HOUR)] }, false],
])('when %s, the hint shows: %s', (_, state, expected) =>
  expect(shouldShowTooltip({ ...nothing, ...state }, now)).toBe(expected),
)
