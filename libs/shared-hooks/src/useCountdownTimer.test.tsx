import { act, renderHook } from '@testing-library/react-native'
import { formatCountdown, useCountdownTimer } from './useCountdownTimer'

const [second, minute, hour, day] = [1000, 60_000, 3_600_000, 86_400_000]

test.each([
  [-5, '0 días · 00h: 00m: 00s'],
  [0, '0 días · 00h: 00m: 00s'],
  [1, '00h: 00m: 00s'],
  [59 * second, '00h: 00m: 59s'],
  [day + hour + minute + second, '1 día · 01h: 01m: 01s'],
  [2 * day, '2 días · 00h: 00m: 00s'],
])('%i ms: %s', (ms, expected) => expect(formatCountdown(ms)).toBe(expected))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('the end is told once for each end, also when it is long past; no date has none', async () => {
  const onExpiring = jest.fn()
  const at = (ms: number) => new Date(Date.now() + ms).toISOString()
  const { result, rerender } = await renderHook(
    ({ endDate }: { endDate: string }) => useCountdownTimer({ endDate, onExpiring }),
    { initialProps: { endDate: at(2 * second) } },
  )
  expect(result.current.countdownText).toBe('00h: 00m: 02s')
  await act(async () => jest.advanceTimersByTime(minute))
  expect([result.current.countdownText, onExpiring.mock.calls.length]).toEqual(['0 días · 00h: 00m: 00s', 1])
  await rerender({ endDate: at(-day) })
  expect(onExpiring).toHaveBeenCalledTimes(2)
  await rerender({ endDate: 'mañana' })
  await act(async () => jest.advanceTimersByTime(minute))
  expect(onExpiring).toHaveBeenCalledTimes(2)
})
