import { sendToService } from '@kuvo/util-service-sinks'
import type { PushPermission, PushService } from './types'

const TOKEN_KEY = 'pushToken'

const permissions: Record<NotificationPermission, PushPermission> = {
  granted: 'authorized',
  denied: 'denied',
  default: 'not-determined',
}

function register() {
  const registered = localStorage.getItem(TOKEN_KEY)
  if (registered) return registered
  const token = `web-${crypto.randomUUID()}`
  localStorage.setItem(TOKEN_KEY, token)
  sendToService('push', { type: 'register', token })
  return token
}

// Some phone browsers don't know notifications at all.
const system = globalThis.Notification as typeof Notification | undefined

/** A browser has the system's question but no push service behind it: the token is this browser's own. */
export const pushService: PushService = {
  getPermission: async () => permissions[system?.permission ?? 'default'],
  requestPermission: async () => permissions[(await system?.requestPermission()) ?? 'denied'],
  getToken: async () => register(),
  onTokenRefresh: () => () => {},
  register: async () => {
    register()
  },
  isRegistered: () => localStorage.getItem(TOKEN_KEY) !== null,
  getAPNSToken: async () => null,
}
