import { act, renderHook } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import { useTimer } from './useTimer'

let changeAppState: (state: AppStateStatus) => void
beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as typeof changeAppState
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>
  })
})
afterEach(() => jest.useRealTimers())

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

test('counts down from 300 by the second, ends at 0 and starts again', async () => {
  const { result } = await renderHook(() => useTimer())
  expect(result.current).toMatchObject({ timer: 300, done: false })
  await pass(2)
  expect(result.current.timer).toBe(298)
  await act(async () => result.current.setTo0())
  expect(result.current).toMatchObject({ timer: 0, done: true })
  await act(async () => result.current.restart())
  await pass(1)
  expect(result.current.timer).toBe(299)
  await pass(400)
  expect(result.current).toMatchObject({ timer: 0, done: true })
})

test.each([
  ['stop', (seconds: number) => jest.setSystemTime(Date.now() + seconds * 1000)],
  ['go on', (seconds: number) => jest.advanceTimersByTime(seconds * 1000)],
])('is right after the app was hidden, where timers %s meanwhile', async (_, hide) => {
  const { result } = await renderHook(() => useTimer())
  await act(async () => {
    changeAppState('background')
    hide(12.6)
    changeAppState('active')
  })
  expect(result.current.timer).toBe(288)
  await act(async () => {
    changeAppState('background')
    hide(1000)
    changeAppState('active')
  })
  expect(result.current).toMatchObject({ timer: 0, done: true })
})
