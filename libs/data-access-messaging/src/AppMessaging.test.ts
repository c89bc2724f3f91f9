/*
 * Runs the messaging facade with the real handlers and the native notification modules mocked. It
 * covers the answers before a provider is chosen, the translation of permissions, and which token
 * goes to which caller. The chosen provider is module state that outlasts a case.
 */
import { getDevicePushTokenAsync } from 'expo-notifications/build/getDevicePushTokenAsync'
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications/build/NotificationPermissions'
import { AppMessaging, AuthorizationStatus } from '.'

jest.mock('expo-notifications/build/NotificationPermissions', () => ({
  getPermissionsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(),
}))
// The handler compares with this enum at run time, so the mock must supply the same 3 that the
// provisional row below uses.
jest.mock('expo-notifications/build/NotificationPermissions.types', () => ({
  IosAuthorizationStatus: { PROVISIONAL: 3 },
}))
jest.mock('expo-notifications/build/getDevicePushTokenAsync', () => ({ getDevicePushTokenAsync: jest.fn() }))
jest.mock('expo-notifications/build/TokenEmitter', () => ({}))

// Has to stay first: the later cases switch to FIREBASE and nothing switches back.
test('answers empty until it is switched on', async () => {
  // A numeric enum also maps values to names, so -1 reads as "NOT_DETERMINED" and a failing case
  // shows a word.
  expect(AuthorizationStatus[await AppMessaging.hasPermission()]).toBe('NOT_DETERMINED')
  expect(await AppMessaging.getToken()).toBe('')
  expect(await AppMessaging.getAPNSToken()).toBeNull()
  expect(AppMessaging.isDeviceRegisteredForRemoteMessages()).toBe(false)
  expect(getPermissionsAsync).not.toHaveBeenCalled()
})

test.each([
  [{ status: 'granted' }, 'AUTHORIZED'],
  [{ status: 'granted', ios: { status: 3 } }, 'PROVISIONAL'],
  [{ status: 'denied' }, 'DENIED'],
  [{ status: 'undetermined' }, 'NOT_DETERMINED'],
])('tells %j as %s', async (permission, expected) => {
  AppMessaging.setProvider('FIREBASE')
  jest.mocked(getPermissionsAsync).mockResolvedValue(permission as never)
  jest.mocked(requestPermissionsAsync).mockResolvedValue(permission as never)
  expect(AuthorizationStatus[await AppMessaging.hasPermission()]).toBe(expected)
  expect(AuthorizationStatus[await AppMessaging.requestPermission({ badge: false })]).toBe(expected)
  expect(requestPermissionsAsync).toHaveBeenLastCalledWith({ ios: expect.objectContaining({ allowBadge: false }) })
})

// The expected pair is `getToken`, then `getAPNSToken`. Android fills the first and leaves null in
// the second; iOS gives an empty string and then Apple's token.
test.each([
  ['android', 'its own', ['its own', null]],
  ['ios', 'Apple’s', ['', 'Apple’s']],
])('the push service never gets Apple’s token for its own: %s', async (type, data, expected) => {
  AppMessaging.setProvider('FIREBASE')
  jest.mocked(getDevicePushTokenAsync).mockResolvedValue({ type, data } as never)
  expect([await AppMessaging.getToken(), await AppMessaging.getAPNSToken()]).toEqual(expected)
})
