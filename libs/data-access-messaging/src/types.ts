/*
 * Describes messaging at two levels: what the app calls, with permissions as
 * `AuthorizationStatus`, and what a platform supplies, with permissions as words. A handler
 * between them translates, so platform code needs no knowledge of the enum.
 */
import type { AuthorizationStatus } from './AuthorizationStatus'

type PermissionOptions = { badge?: boolean; sound?: boolean; alert?: boolean; provisional?: boolean }

export interface MessagingProvider {
  hasPermission(): Promise<AuthorizationStatus>
  requestPermission(options?: PermissionOptions): Promise<AuthorizationStatus>
  /**
   * An empty string means there is no token for the push service; callers must check before
   * sending it on.
   */
  getToken(): Promise<string>
  /** Gives the way to stop listening. */
  onTokenRefresh(listener: (token: string) => void): () => void
  registerDeviceForRemoteMessages(): Promise<void>
  isDeviceRegisteredForRemoteMessages(): boolean
  /**
   * Null wherever the device has no token from Apple.
   */
  getAPNSToken(): Promise<string | null>
}

/** The push service's own client, as it is on each platform. */
export interface PushService {
  getPermission(): Promise<PushPermission>
  /**
   * The options are required here, unlike above; an empty object leaves the choice to the
   * implementation.
   */
  requestPermission(options: PermissionOptions): Promise<PushPermission>
  getToken(): Promise<string>
  onTokenRefresh(listener: (token: string) => void): () => void
  register(): Promise<void>
  isRegistered(): boolean
  getAPNSToken(): Promise<string | null>
}

export type PushPermission = 'authorized' | 'provisional' | 'denied' | 'not-determined'
