/*
 * Checks when `useNetworkStatus` reports, with a mocked NetInfo and fake timers. Each case plays
 * its changes at set times through the listener the hook registered, then compares the reports
 * with the expected times in milliseconds. The end of the test unmounts the hook and checks that
 * it falls silent.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'
import { renderHook } from '@testing-library/react-native'
import { useNetworkStatus } from '.'

jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'))

const online = { isConnected: true, isInternetReachable: null }
const unreachable = { isConnected: true, isInternetReachable: false }
const offline = { isConnected: false, isInternetReachable: false }

const onlineReport = { isConnected: true, shouldShowNetworkError: false }
const offlineReport = { isConnected: false, shouldShowNetworkError: true }

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// With the default 300 and 5000 ms, an online report is due at 200 + 300 = 500 and a loss at 0 +
// 300 + 5000 = 5300. A second loss at 4000 starts both waits again, hence 9300.
test.each([
  [
    'three quick changes',
    [
      [0, offline],
      [100, online],
      [200, online],
    ],
    [[500, onlineReport]],
  ],
  [
    'a short loss',
    [
      [0, offline],
      [2000, online],
    ],
    [[2300, onlineReport]],
  ],
  ['a lasting loss', [[0, offline]], [[5300, offlineReport]]],
  ['a net without internet', [[0, unreachable]], [[5300, offlineReport]]],
  [
    'a second loss',
    [
      [0, offline],
      [4000, offline],
    ],
    [[9300, offlineReport]],
  ],
])('%s', async (_, changes, expected) => {
  const unsubscribe = jest.fn()
  const subscribe = jest.mocked(NetInfo.addEventListener).mockReset().mockReturnValue(unsubscribe)
  const reports: unknown[] = []
  const start = Date.now()
  const { rerender, unmount } = await renderHook(() =>
    useNetworkStatus((report) => reports.push([Date.now() - start, report])),
  )
  const change = subscribe.mock.calls[0]?.[0]
  for (const [time, state] of changes as [number, NetInfoState][]) {
    // Case times count from `start`, so this advances only by what is left until the change.
    jest.advanceTimersByTime(start + time - Date.now())
    change?.(state)
    // A new callback with every render doesn't start the wait again.
    await rerender({})
  }
  jest.advanceTimersByTime(20_000)
  expect(reports).toEqual(expected)
  expect(subscribe).toHaveBeenCalledTimes(1)

  // This change is still waiting when the hook unmounts, so its timer must be cleared with the
  // subscription.
  change?.(offline as NetInfoState)
  await unmount()
  jest.advanceTimersByTime(20_000)
  expect(reports).toEqual(expected)
  expect(unsubscribe).toHaveBeenCalledTimes(1)
})
