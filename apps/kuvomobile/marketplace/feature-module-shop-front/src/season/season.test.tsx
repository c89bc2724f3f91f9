import { act, renderHook } from '@testing-library/react-native'
import { headerHeightAt } from './headerHeight'
import { isRunning, useRunningSeason } from './useRunningSeason'

const now = Date.parse('2026-12-24T12:00:00Z')
test.each([
  [{ startDate: '2026-12-20', endDate: '2026-12-25' }, true],
  [{ startDate: '2026-12-25', endDate: '2026-12-26' }, false],
  [{ startDate: '2026-12-20', endDate: '2026-12-24T12:00:00Z' }, false],
  [{ startDate: null, endDate: null }, true],
  [{ endDate: 'soon' }, true],
])('a season with %j runs: %s', (season, expected) => expect(isRunning(season, now)).toBe(expected))

test.each([
  [-40, 208, 208],
  [0, 208, 208],
  [100, 208, 178],
  [200, 208, 148],
  [900, 208, 148],
  // One that is lower than folded stands folded from the first point on.
  [1, 8, 148],
])('scrolled by %i, a header of %i is %i high', (scroll, full, expected) =>
  expect(headerHeightAt(scroll, full, 40)).toBe(expected),
)

test('a season comes and goes while its page is open', async () => {
  jest.useFakeTimers({ now })
  const season = { startDate: '2026-12-24T12:01:00Z', endDate: '2026-12-24T12:02:00Z' }
  const { result } = await renderHook(() => useRunningSeason(season) !== undefined)
  const seen = [result.current]
  for (const _ of [1, 2]) {
    await act(() => jest.advanceTimersByTime(61_000))
    seen.push(result.current)
  }
  expect(seen).toEqual([false, true, false])
  jest.useRealTimers()
})
