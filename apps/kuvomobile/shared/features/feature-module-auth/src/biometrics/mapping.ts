import { AuthenticationType } from 'expo-local-authentication'
import { BiometricErrorCode, BiometricType } from './vocabulary'

export function mapAuthenticationTypeToBiometricType(supported: AuthenticationType[]): BiometricType {
  if (supported.includes(AuthenticationType.FINGERPRINT) || supported.includes(AuthenticationType.IRIS)) {
    return BiometricType.TOUCH
  }
  return supported.includes(AuthenticationType.FACIAL_RECOGNITION) ? BiometricType.FACE : BiometricType.NONE
}

export function mapAuthenticationError(error: unknown): BiometricErrorCode {
  const message = String((error as { message?: unknown } | null | undefined)?.message ?? '')
  if (message.includes('cancel')) return BiometricErrorCode.USER_CANCEL
  if (message.includes('lockout')) return BiometricErrorCode.LOCKOUT
  if (message.includes('not enrolled')) return BiometricErrorCode.NOT_ENROLLED
  return BiometricErrorCode.AUTHENTICATION_FAILED
}
