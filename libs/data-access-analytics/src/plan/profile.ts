/*
 * Declares the profile and settings events; only the biometric switch prescribes properties, with
 * its status limited to 'ON' or 'OFF'.
 */
import { event } from './event'

export const profileEvents = {
  selectActivateBiometric: event<{ screenName: string; toggleStatus: 'ON' | 'OFF' }>(),
  selectActivatePushNotifications: event(),
  selectDismissPushActivation: event(),
  viewPushActivation: event(),
  selectCommsPreferences: event(),
  selectDocuments: event(),
  selectLegalInfo: event(),
  selectSeeAllStores: event(),
  selectSupport: event(),
  selectUserLogout: event(),
}
