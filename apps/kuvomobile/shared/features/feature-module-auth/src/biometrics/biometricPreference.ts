import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { reported } from '../storage/reported'

/** Whether biometric login is on, and for whom. */
export type BiometricPreference = { isEnabled: boolean; userId: string }

export const saveBiometricPreference = (preference: BiometricPreference) =>
  reported(false, async () => {
    await AppStorage.setItem(StorageKeys.BIOMETRIC_PREFERENCE, JSON.stringify(preference))
    return true
  })

export const getBiometricPreference = () =>
  reported<BiometricPreference | null>(null, async () => {
    const text = await AppStorage.getItem(StorageKeys.BIOMETRIC_PREFERENCE)
    return text ? JSON.parse(text) : null
  })

export const deleteBiometricPreference = () =>
  reported(false, async () => {
    await AppStorage.removeItem(StorageKeys.BIOMETRIC_PREFERENCE)
    return true
  })
