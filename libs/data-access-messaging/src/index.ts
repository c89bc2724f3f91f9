export { AppMessaging, AppMessagingProvider } from './AppMessaging'
export { AuthorizationStatus } from './AuthorizationStatus'
export type { MessagingProvider, PermissionOptions } from './types'
