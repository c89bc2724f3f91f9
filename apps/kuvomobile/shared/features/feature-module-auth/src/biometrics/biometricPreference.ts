import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { reported } from '../storage/reported'

/** What this phone's last person wants: biometric login on, or not when it was offered to them. */
export type BiometricPreference = {
  isEnabled: boolean
  userId: string
  /** Seals the newest tokens at a logout; its other half lies behind the prompt. */
  publicKey?: string
}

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
