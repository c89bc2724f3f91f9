import { ampli } from '@kuvo/data-access-analytics'
import { getInstallationTimeAsync } from 'expo-application'
import { deviceName, modelName } from 'expo-device'
import { COMMON_ACCESS_CONTROL, STORAGE_KEYS } from '../storage/authStorage'
import { secureStore } from '../storage/secureStore'

/**
 * The identifier that the whole secure-device enrolment goes by: what is registered must be what is asked for later.
 * Empty while analytics hasn't started.
 */
export const getEnrolmentId = () => ampli.client.getDeviceId() ?? ''

export async function getDeviceMetadata() {
  return {
    deviceId: getEnrolmentId(),
    deviceName: deviceName ?? modelName ?? '',
    deviceModel: modelName ?? '',
    installationTimestamp: await getInstallationTimestamp(),
  }
}

/** Kept from the first time on: the secure store outlives the app where the phone allows it. */
async function getInstallationTimestamp() {
  const slot = STORAGE_KEYS.DEVICE_INSTALLATION_TIMESTAMP
  const stored = await secureStore.getItem(slot, COMMON_ACCESS_CONTROL)
  if (stored) return stored
  const installed = (await getInstallationTime()).toISOString()
  await secureStore.setItem(slot, installed, COMMON_ACCESS_CONTROL)
  return installed
}

/** A browser has no installation: there it is the first visit. */
const getInstallationTime = () => getInstallationTimeAsync().catch(() => new Date())
