import {
  checkForUpdateAsync,
  createdAt,
  fetchUpdateAsync,
  isEmbeddedLaunch,
  isEmergencyLaunch,
  isEnabled,
  reloadAsync,
  updateId,
} from 'expo-updates'
import type { UpdateService } from './types'

/**
 * The phone's update client. It compares each update's signature with the certificate built into the app
 * (`updates.codeSigningCertificate` of the app's settings) and refuses what doesn't match.
 */
export const updateService: UpdateService = {
  running: () => ({
    updateId: isEmbeddedLaunch ? null : updateId,
    createdAt: createdAt?.getTime() ?? 0,
    isRecovery: isEmergencyLaunch,
  }),
  async check() {
    if (!isEnabled || __DEV__) return undefined
    const result = await checkForUpdateAsync()
    if (result.isRollBackToEmbedded) return 'embedded'
    return result.isAvailable ? result.manifest.id : undefined
  },
  async download() {
    await fetchUpdateAsync()
  },
  restart: () => reloadAsync(),
}
