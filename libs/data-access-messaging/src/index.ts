export { AppMessaging, AppMessagingProvider } from './AppMessaging'
export { AuthorizationStatus } from './AuthorizationStatus'
