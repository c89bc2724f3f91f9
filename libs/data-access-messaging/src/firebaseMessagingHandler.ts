import { AuthorizationStatus } from './AuthorizationStatus'
import { pushService } from './pushService'
import type { MessagingProvider, PushPermission } from './types'

const statuses: Partial<Record<PushPermission, AuthorizationStatus>> = {
  authorized: AuthorizationStatus.AUTHORIZED,
  provisional: AuthorizationStatus.PROVISIONAL,
  denied: AuthorizationStatus.DENIED,
}

const statusOf = (permission: PushPermission) => statuses[permission] ?? AuthorizationStatus.NOT_DETERMINED

export const firebaseMessagingHandler: MessagingProvider = {
  hasPermission: async () => statusOf(await pushService.getPermission()),
  requestPermission: async (options = {}) => statusOf(await pushService.requestPermission(options)),
  getToken: () => pushService.getToken(),
  onTokenRefresh: (listener) => pushService.onTokenRefresh(listener),
  registerDeviceForRemoteMessages: () => pushService.register(),
  isDeviceRegisteredForRemoteMessages: () => pushService.isRegistered(),
  getAPNSToken: () => pushService.getAPNSToken(),
}
