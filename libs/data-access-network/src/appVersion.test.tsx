/*
 * Follows the version look-up against a fake store, once through `loadAppVersion` with a mocked
 * dispatch and once through the hook. The first case covers a store that answers, the second a
 * lost connection, where the state must stay untouched and the failure must be reported.
 */
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { fakeServer } from '@kuvo/util-fake-server'
import { renderHook, waitFor } from '@testing-library/react-native'
import { loadAppVersion, useCheckAppVersion } from '.'

jest.mock('expo-application', () => ({ nativeApplicationVersion: '1.2.3' }))
jest.mock('expo-device', () => ({ modelName: 'Pixel 9' }))

const server = fakeServer()
const found = { isLoading: false, appVersionUser: '1.2.3', lastStoreAppVersion: '1.4.0', deviceModel: 'Pixel 9' }

test('finds the installed version and the store’s', async () => {
  server.rest('GET', /lookup/, { results: [{ version: '1.4.0' }] })
  const dispatch = jest.fn()
  await loadAppVersion({ dispatch })
  expect(dispatch.mock.calls[0][0]).toMatchObject({
    type: 'main/setAppVersion',
    payload: { appVersion: { ...found, codePushVersion: '' } },
  })
  // `toMatchObject` lets extra fields pass, so the absence of this one needs its own check.
  expect(dispatch.mock.calls[0][0].payload.appVersion).not.toHaveProperty('buildVersion')

  const { result, rerender } = await renderHook(useCheckAppVersion)
  await waitFor(() => expect(result.current).toMatchObject(found))
  await rerender({})
  // One request from `loadAppVersion` and one from the hook; rendering again must not ask the
  // store a second time.
  expect(server.requests).toHaveLength(2)
})

test('a failed look-up is told once and changes nothing', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => {})
  const track = jest.spyOn(AppSessionMonitor, 'track')
  server.rest('GET', /lookup/, server.drop)
  const dispatch = jest.fn()
  await loadAppVersion({ dispatch })
  expect(dispatch).not.toHaveBeenCalled()
  // Checked before the hook is rendered, so the single event belongs to `loadAppVersion`.
  expect(track.mock.calls).toEqual([
    [
      'IDENTITY.APP_VERSION_FETCH_FAILED',
      { description: expect.stringMatching(/^Error in \[loadAppVersion], \w/), source: 'Unable to fetch app version' },
    ],
  ])

  const { result } = await renderHook(useCheckAppVersion)
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, appVersionUser: '' }))
  // One message from each of the two look-ups.
  expect(error).toHaveBeenCalledTimes(2)
  error.mockRestore()
})
