/*
 * Checks the prefix helpers with tables of examples, and the permission hook as one story told
 * against a mocked camera, app state and settings. Each step of the story builds on the status
 * that the step before left behind, so their order matters.
 */
import { act, renderHook } from '@testing-library/react-native'
import { Camera } from 'expo-camera'
import { AppState, type AppStateStatus, Linking } from 'react-native'
import { ensureFilePathPrefix, ensureGivenPrefix, useCameraPermissions } from '.'

jest.mock('expo-camera', () => ({
  Camera: { getCameraPermissionsAsync: jest.fn(), requestCameraPermissionsAsync: jest.fn() },
}))

// The prefix is trimmed and the text is not: ' p ' counts as 'p', while ' abc' keeps its space.
test.each([
  ['abc', ' p ', 'pabc'],
  ['abc', ' ', 'abc'],
  [' abc', 'p', 'p abc'],
  ['pabc', 'p', 'pabc'],
  [undefined, 'p', 'p'],
])('"%s" with the prefix "%s" becomes "%s"', (value, prefix, expected) =>
  expect(ensureGivenPrefix(value, prefix)).toBe(expected),
)

test.each([
  ['/data/photo.jpg', 'file:///data/photo.jpg'],
  ['file:///data/photo.jpg', 'file:///data/photo.jpg'],
  ['FILE:///a', 'file://FILE:///a'],
  [undefined, 'file://'],
])('the path %s becomes %s', (path, expected) => expect(ensureFilePathPrefix(path)).toBe(expected))

test('whoever was never asked is asked, whoever refused is taken to the settings and believed on return', async () => {
  // `status` is what a reading finds; `answer` becomes the status only once the person is asked.
  const platform = { status: 'undetermined', answer: 'denied' }
  jest.mocked(Camera.getCameraPermissionsAsync).mockImplementation(async () => ({ status: platform.status }) as never)
  jest.mocked(Camera.requestCameraPermissionsAsync).mockImplementation(async () => {
    platform.status = platform.answer
    return { status: platform.answer } as never
  })
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue()
  // Holds the hook's own listener, so that the test can play the return to the app.
  let comeBack: (state: AppStateStatus) => void = () => {}
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    comeBack = listener
    return { remove: jest.fn() } as never
  })

  const { result } = await renderHook(() => useCameraPermissions())
  expect(result.current.currentPermissions).toBe('undetermined')
  expect(await act(() => result.current.requestPermissions())).toBe('denied')
  expect(openSettings).not.toHaveBeenCalled()

  expect(await act(() => result.current.requestPermissions())).toBe('denied')
  expect(openSettings).toHaveBeenCalledTimes(1)
  platform.status = 'granted'
  await act(async () => comeBack('active'))
  expect(result.current.currentPermissions).toBe('granted')
  // Still once: with 'denied' known, the second request went to the settings instead of asking
  // again.
  expect(Camera.requestCameraPermissionsAsync).toHaveBeenCalledTimes(1)
})
