import { markSecureSessionBackendActivity } from '@kuvo/data-access-request-client'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { appAround } from '@kuvo/render-screen'
import { settled } from '@kuvo/util-fake-server'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import { changeSession } from '../session/session'
import { signIn, startAfresh, store } from '../testing/app'
import { getIdleTimeoutMinutes, SECURE_SESSION_EVENTS } from './constants'
import { useAppCloseLogout } from './useAppCloseLogout'
import { useHandleSecureSession } from './useHandleSecureSession'

jest.mock('../storage/secureStore', () => require('../testing/memorySecureStore'))
jest.mock('../session/cookies', () => ({ clearCookies: async () => true }))
jest.mock('../events/connection', () => ({ getConnection: async () => ({ isConnected: true }) }))

const { wrapper } = appAround({ store })
const MINUTE = 60_000
const isLoggedIn = () => store.getState().auth.isLoggedIn

let events: string[]
let changeAppState: (state: AppStateStatus) => void
beforeEach(() => {
  events = []
  jest.spyOn(AppSessionMonitor, 'track').mockImplementation((event) => void events.push(event))
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as typeof changeAppState
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>
  })
  Object.defineProperty(AppState, 'currentState', { value: 'active', configurable: true })
})
afterEach(async () => {
  jest.useRealTimers()
  await startAfresh()
})

test('an idle session ends, and what the backend hears of the person keeps it open', async () => {
  await signIn()
  jest.useFakeTimers({ advanceTimers: true })
  await renderHook(() => useHandleSecureSession(5), { wrapper })
  await act(() => jest.advanceTimersByTimeAsync(4 * MINUTE))
  markSecureSessionBackendActivity()
  await act(() => jest.advanceTimersByTimeAsync(4 * MINUTE))
  expect(isLoggedIn()).toBe(true)
  await act(() => jest.advanceTimersByTimeAsync(2 * MINUTE))
  expect(isLoggedIn()).toBe(false)
  expect(events).toEqual([SECURE_SESSION_EVENTS.SESSION_EXPIRED_INACTIVITY_LOGOUT])
})

test.each([
  ['whose time ran out while the app was hidden', 6 * MINUTE],
  ['for which the phone’s clock was set back meanwhile', -60 * MINUTE],
])('a session %s ends when the app comes back', async (_, change) => {
  await signIn()
  jest.useFakeTimers({ advanceTimers: true })
  await renderHook(() => useHandleSecureSession(5), { wrapper })
  await act(async () => changeAppState('background'))
  // Phones stop the timers of a hidden app.
  jest.setSystemTime(Date.now() + change)
  expect(isLoggedIn()).toBe(true)
  await act(async () => changeAppState('active'))
  expect(isLoggedIn()).toBe(false)
  expect(events).toEqual([SECURE_SESSION_EVENTS.SECURE_SESSION_EXPIRED_BACKGROUND])
})

test('closing the app ends the session at the next start, and an ordinary login isn’t touched', async () => {
  await signIn()
  const first = await renderHook(() => useAppCloseLogout(true, true), { wrapper })
  await act(async () => {})
  expect([isLoggedIn(), await AppStorage.getItem(StorageKeys.SECURE_SESSION_ACTIVE)]).toEqual([true, 'true'])
  await first.unmount()

  // Drawn anew after a failure, the app was not closed.
  const again = await renderHook(() => useAppCloseLogout(true, true), { wrapper })
  await act(settled)
  expect(isLoggedIn()).toBe(true)
  await again.unmount()

  // Another run knows nothing of this one's session but the mark.
  changeSession()
  await renderHook(() => useAppCloseLogout(true, true), { wrapper })
  await waitFor(() => expect(isLoggedIn()).toBe(false))
  expect(events).toContain(SECURE_SESSION_EVENTS.SECURE_SESSION_EXPIRED_APP_CLOSED)
  expect(await AppStorage.getItem(StorageKeys.SECURE_SESSION_ACTIVE)).toBeNull()
})

test.each([
  [undefined, 5],
  [0, 5],
  [-3, 5],
  [12, 12],
])('an idle time of %s minutes means %s', (configured, minutes) => {
  expect(getIdleTimeoutMinutes(configured)).toBe(minutes)
})
