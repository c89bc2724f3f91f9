import type { TFunction } from 'i18next'
import type { BiometricType } from './vocabulary'

/** The name of the phone's kind of biometrics, for use inside a sentence. */
export const getBiometricTypeName = (type: BiometricType, t: TFunction<'feature-module-auth'>) =>
  t(`biometric-type-names.${type}`)
