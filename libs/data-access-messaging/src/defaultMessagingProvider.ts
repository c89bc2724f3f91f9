/*
 * Answers for messaging that isn't switched on: nothing decided, no token, not registered, and a
 * listener that is never called but can still be removed.
 */
import { AuthorizationStatus } from './AuthorizationStatus'
import type { MessagingProvider } from './types'

export const defaultMessagingProvider: MessagingProvider = {
  hasPermission: async () => AuthorizationStatus.NOT_DETERMINED,
  requestPermission: async () => AuthorizationStatus.NOT_DETERMINED,
  getToken: async () => '',
  onTokenRefresh: () => () => {},
  registerDeviceForRemoteMessages: async () => {},
  isDeviceRegisteredForRemoteMessages: () => false,
  getAPNSToken: async () => null,
}
