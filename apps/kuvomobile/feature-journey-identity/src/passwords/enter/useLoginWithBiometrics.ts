import {
  AuthModuleHooks,
  BiometricError,
  BiometricErrorCode,
  SessionRefused,
  untilLoginCloses,
} from '@kuvo/feature-module-auth'
import { useMutation } from '@tanstack/react-query'
import { useFinishLogin } from '../../login/useFinishLogin'

export type BiometricLoginFailure = 'cancelled' | 'refused' | 'locked' | 'expired' | 'unreachable'

/** Lets the remembered person in by fingerprint or face. */
export function useLoginWithBiometrics() {
  const { login } = AuthModuleHooks.useBiometricAuth()
  const { noteLogin, enter } = useFinishLogin()
  const { mutate, isPending, error } = useMutation({
    mutationFn: () =>
      untilLoginCloses(async (during) => {
        await during(login())
        await during(noteLogin())
        await enter(during)
      }),
  })
  return { loginWithBiometrics: () => mutate(), isPending, failure: error ? failureOf(error) : undefined }
}

function failureOf(error: Error): BiometricLoginFailure {
  // The finger was right, but what it opened is too old.
  if (error instanceof SessionRefused) return 'expired'
  if (!(error instanceof BiometricError)) return 'unreachable'
  switch (error.code) {
    case BiometricErrorCode.USER_CANCEL:
    case BiometricErrorCode.SYSTEM_CANCEL:
      return 'cancelled'
    case BiometricErrorCode.LOCKOUT:
      return 'locked'
    default:
      return 'refused'
  }
}
