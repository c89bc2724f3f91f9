import type { PhoneBiometrics } from './phoneBiometrics'
import { BiometricStatus, BiometricType } from './vocabulary'

/** A browser has the stand-in of `askForFingerprint`. */
export const getPhoneBiometrics = async (): Promise<PhoneBiometrics> => ({
  status: BiometricStatus.AVAILABLE,
  type: BiometricType.TOUCH,
})
