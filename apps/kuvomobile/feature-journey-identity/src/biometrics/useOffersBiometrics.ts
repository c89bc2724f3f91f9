import { AuthModuleHooks, BiometricStatus, hasPassword } from '@kuvo/feature-module-auth'
import type { SharedState } from '@kuvo/shared-state'
import { useStore } from 'react-redux'

/**
 * Whether to offer the login by fingerprint or face to whoever is coming in: once, and only where it would work. Without
 * a password they will be greeted with a code again, not with the screen that asks for the finger.
 */
export function useOffersBiometrics() {
  const store = useStore<SharedState>()
  const { isLoginWithPasswordEnabled } = AuthModuleHooks.useUserPassword()
  const { getPhoneBiometrics, checkIfEnabled, hasDisabledBiometrics, hasSkippedBiometrics } =
    AuthModuleHooks.useBiometricAuth()

  return async () => {
    try {
      if (!isLoginWithPasswordEnabled || !(await hasPassword())) return false
      const { status } = await getPhoneBiometrics()
      if (status !== BiometricStatus.AVAILABLE || (await checkIfEnabled())) return false
      return !(await hasDisabledBiometrics()) && !(await hasSkippedBiometrics(store.getState().auth.id ?? ''))
    } catch {
      return false
    }
  }
}
