/*
 * Puts one fixed object in front of interchangeable providers, so that callers can import it
 * before the choice is made. Until `setProvider` is called, the default provider answers with
 * empty values and asks the system nothing. The choice is shared by the whole module.
 */
import { defaultMessagingProvider } from './defaultMessagingProvider'
import { firebaseMessagingHandler } from './firebaseMessagingHandler'
import type { MessagingProvider } from './types'

export const AppMessagingProvider = { DEFAULT: 'DEFAULT', FIREBASE: 'FIREBASE' } as const
export type AppMessagingProvider = keyof typeof AppMessagingProvider

const providers: Record<AppMessagingProvider, MessagingProvider> = {
  DEFAULT: defaultMessagingProvider,
  FIREBASE: firebaseMessagingHandler,
}

let provider = defaultMessagingProvider

/** Push notifications: the person's permission and this device's registration. */
export const AppMessaging: MessagingProvider & { setProvider(name: AppMessagingProvider): void } = {
  setProvider(name) {
    // Listeners are not carried over: one added through the previous provider stays there and has
    // to be added again.
    provider = providers[name]
  },
  // The provider is looked up at the call, not bound once, so a switch holds from the next call
  // on.
  hasPermission: () => provider.hasPermission(),
  requestPermission: (options) => provider.requestPermission(options),
  getToken: () => provider.getToken(),
  onTokenRefresh: (listener) => provider.onTokenRefresh(listener),
  registerDeviceForRemoteMessages: () => provider.registerDeviceForRemoteMessages(),
  isDeviceRegisteredForRemoteMessages: () => provider.isDeviceRegisteredForRemoteMessages(),
  getAPNSToken: () => provider.getAPNSToken(),
}
