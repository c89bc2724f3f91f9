import { hasHardwareAsync, isEnrolledAsync, supportedAuthenticationTypesAsync } from 'expo-local-authentication'
import { canUseBiometricAuthentication } from 'expo-secure-store'
import { mapAuthenticationTypeToBiometricType } from './mapping'
import { BiometricStatus, BiometricType } from './vocabulary'

export type PhoneBiometrics = { status: BiometricStatus; type: BiometricType }

/** What the phone can do; only biometrics that open its secure store count. */
export async function getPhoneBiometrics(): Promise<PhoneBiometrics> {
  if (!(await hasHardwareAsync())) return { status: BiometricStatus.NOT_SUPPORTED, type: BiometricType.NONE }
  const type = mapAuthenticationTypeToBiometricType(await supportedAuthenticationTypesAsync())
  if (!(await isEnrolledAsync())) return { status: BiometricStatus.NOT_ENROLLED, type }
  return { status: canUseBiometricAuthentication() ? BiometricStatus.AVAILABLE : BiometricStatus.NOT_SUPPORTED, type }
}
