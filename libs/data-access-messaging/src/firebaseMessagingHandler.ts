/*
 * Adapts the platform's push service to the provider interface: permission words become
 * `AuthorizationStatus` values, and the rest is handed through under the interface's longer names.
 */
import { AuthorizationStatus } from './AuthorizationStatus'
import { pushService } from './pushService'
import type { MessagingProvider, PushPermission } from './types'

/**
 * Typed as a full record, so a new `PushPermission` word won't compile until it has a status here.
 */
const statuses: Record<PushPermission, AuthorizationStatus> = {
  authorized: AuthorizationStatus.AUTHORIZED,
  provisional: AuthorizationStatus.PROVISIONAL,
  denied: AuthorizationStatus.DENIED,
  'not-determined': AuthorizationStatus.NOT_DETERMINED,
}

export const firebaseMessagingHandler: MessagingProvider = {
  hasPermission: async () => statuses[await pushService.getPermission()],
  // The push service destructures its argument, so a call without options must still pass an
  // object.
  requestPermission: async (options = {}) => statuses[await pushService.requestPermission(options)],
  getToken: () => pushService.getToken(),
  onTokenRefresh: (listener) => pushService.onTokenRefresh(listener),
  registerDeviceForRemoteMessages: () => pushService.register(),
  isDeviceRegisteredForRemoteMessages: () => pushService.isRegistered(),
  getAPNSToken: () => pushService.getAPNSToken(),
}
