import { useAuth } from '@kuvo/shared-state'
import { useDispatch } from 'react-redux'
import { loginWithBiometrics } from '../login/loginWithBiometrics'
import type { AppDispatch } from '../types'
import {
  checkIfEnabled,
  disableBiometric,
  enableBiometric,
  hasDisabledBiometrics,
  hasSkippedBiometrics,
  skipBiometrics,
} from './biometricLogin'
import { getPhoneBiometrics } from './phoneBiometrics'

/** Login with the phone's fingerprint or face. What fails is a `BiometricError` with its reason. */
export function useBiometricAuth() {
  const { id } = useAuth()
  const dispatch = useDispatch<AppDispatch>()
  return {
    getPhoneBiometrics,
    checkIfEnabled,
    enableBiometric: () => enableBiometric(id),
    disableBiometric,
    hasDisabledBiometrics,
    skipBiometrics,
    hasSkippedBiometrics,
    login: () => dispatch(loginWithBiometrics()),
  }
}
