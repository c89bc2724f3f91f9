// Module by module: the package's root also starts a registration with its maker's own push service.
import { getDevicePushTokenAsync } from 'expo-notifications/build/getDevicePushTokenAsync'
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications/build/NotificationPermissions'
import {
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
} from 'expo-notifications/build/NotificationPermissions.types'
import { addPushTokenListener } from 'expo-notifications/build/TokenEmitter'
import type { DevicePushToken } from 'expo-notifications/build/Tokens.types'
import type { PushPermission, PushService } from './types'

/**
 * Kept in memory only, so it is false at each start of the app until a token has been fetched.
 */
let isRegistered = false

/**
 * `getToken`, `register` and `getAPNSToken` all come through here, so any of them marks the device
 * as registered. If the token can't be had, the flag stays as it was and the rejection reaches the
 * caller.
 */
async function register() {
  const token = await getDevicePushTokenAsync()
  isRegistered = true
  return token
}

export const pushService: PushService = {
  getPermission: async () => permissionOf(await getPermissionsAsync()),
  // An option left out takes its default: `{ badge: false }` still asks for alerts and sound, and
  // not for provisional permission. The choices apply to iOS alone.
  requestPermission: async ({ alert = true, badge = true, sound = true, provisional = false }) =>
    permissionOf(
      await requestPermissionsAsync({
        ios: { allowAlert: alert, allowBadge: badge, allowSound: sound, allowProvisional: provisional },
      }),
    ),
  // On an iPhone this still registers the device, though the answer is an empty string.
  getToken: async () => tokenOf(await register()),
  onTokenRefresh(listener) {
    const subscription = addPushTokenListener((token) => {
      // An iPhone's token turns into an empty string here and is dropped, so a listener never
      // hears an empty token.
      if (tokenOf(token)) listener(tokenOf(token))
    })
    return () => subscription.remove()
  },
  register: async () => {
    await register()
  },
  isRegistered: () => isRegistered,
  getAPNSToken: async () => {
    const { type, data } = await register()
    return type === 'ios' ? data : null
  },
}

/** An iPhone tells Apple's token, which the push service doesn't know: its own comes with its library. */
const tokenOf = ({ type, data }: DevicePushToken): string => (type === 'ios' ? '' : data)

function permissionOf({ status, ios }: NotificationPermissionsStatus): PushPermission {
  // Must come before the check for "granted": a provisional permission can carry that status too,
  // and would then pass as a full one. Any status other than granted or denied ends as not
  // determined.
  if (ios?.status === IosAuthorizationStatus.PROVISIONAL) return 'provisional'
  if (status === 'granted') return 'authorized'
  return status === 'denied' ? 'denied' : 'not-determined'
}
