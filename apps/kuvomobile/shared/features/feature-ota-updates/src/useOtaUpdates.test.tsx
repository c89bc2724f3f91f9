/*
 * Drives the hook through its modes with a mocked update client and fake timers, while the code
 * between the two runs for real. A test sets how long the download takes or that it fails, starts
 * the hook, moves the clock and then looks at the hook's state, the restarts and the tracked
 * events.
 */
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { act, renderHook } from '@testing-library/react-native'
import type { OtaMode } from './constants'
import { updateService } from './updateService/updateService'
import { useOtaUpdates } from './useOtaUpdates'

jest.mock('./updateService/updateService', () => ({
  updateService: {
    // The same script at each start, so no applied or rollback event mixes with the tracked ones.
    running: () => ({ updateId: null, createdAt: 0, isRecovery: false }),
    check: jest.fn(async () => 'u-2'),
    download: jest.fn(),
    restart: jest.fn(),
  },
}))
const { download, restart } = jest.mocked(updateService)

// The fake clock must be there before the hook starts, or its time limit would run on the real
// one.
beforeEach(() => {
  jest.useFakeTimers()
  // Forgets the calls of the test before, which `tracked` would otherwise list too.
  jest.spyOn(AppSessionMonitor, 'track').mockClear()
  restart.mockReset()
})
afterEach(() => jest.useRealTimers())

/**
 * Keeps the names and drops the properties.
 */
const tracked = () => jest.mocked(AppSessionMonitor.track).mock.calls.map(([event]) => event)

function downloadIn(milliseconds: number) {
  download.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, milliseconds)))
}
/**
 * The async form lets promises settle between timers, and `act` lets the state changes reach the
 * result.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))
const start = (mode: OtaMode) => renderHook(() => useOtaUpdates({ version: '1.0.0', mode }))

test('soft: offers the update once it is here', async () => {
  downloadIn(500)
  const { result } = await start('soft')
  // Time for the steps before the download. It ends at about 500, so 100 still shows it running
  // and 600 is past it.
  await wait(100)
  expect(result.current).toMatchObject({ bannerState: 'downloading', isBlocking: false })
  await wait(500)
  expect(result.current.bannerState).toBe('ready')
  expect(restart).not.toHaveBeenCalled()
  await result.current.onRestart()
  expect(restart).toHaveBeenCalledTimes(1)
  await act(async () => result.current.onDismiss())
  expect(result.current.bannerState).toBeUndefined()
  expect(tracked()).toEqual([
    'OTA_UPDATE_CHECK_STARTED',
    'OTA_UPDATE_AVAILABLE',
    'OTA_UPDATE_DOWNLOAD_STARTED',
    'OTA_UPDATE_DOWNLOAD_COMPLETED',
  ])
})

test.each([
  ['silent', 'OTA_UPDATE_SILENT_ERROR'],
  ['soft', 'OTA_UPDATE_SOFT_ERROR'],
  ['blocking', 'OTA_UPDATE_BLOCKING_ERROR'],
] as const)('%s: a refused update is reported and the app goes on', async (mode, event) => {
  // The rejection is caught below the hook, which only learns that no update is ready and so never
  // restarts.
  download.mockRejectedValue(new Error('The update is not signed by us'))
  const { result } = await start(mode)
  await wait(100)
  expect(tracked().at(-1)).toBe(event)
  expect(result.current).toMatchObject({ bannerState: undefined, isBlocking: false })
  expect(restart).not.toHaveBeenCalled()
})

test('blocking: restarts by itself, but not under a person who was let in after 10 seconds', async () => {
  downloadIn(2000)
  const quick = await start('blocking')
  expect(quick.result.current.isBlocking).toBe(true)
  await wait(2100)
  expect(restart).toHaveBeenCalledTimes(1)

  downloadIn(15_000)
  const slow = await start('blocking')
  // 9900 is just short of the limit of 10,000, and the next 200 pass it.
  await wait(9900)
  expect(slow.result.current.isBlocking).toBe(true)
  await wait(200)
  expect(slow.result.current.isBlocking).toBe(false)
  // The clock now stands at 20,100, so the download of 15,000 is done. The count is still the one
  // restart of the quick start.
  await wait(10_000)
  expect(restart).toHaveBeenCalledTimes(1)
})
