import { authCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useAuth } from '@kuvo/shared-state'
import { type UseMutationResult, useMutation, useQueryClient } from '@tanstack/react-query'
import { createContext, type ReactNode, use, useEffect, useState } from 'react'
import { AppState } from 'react-native'
import { reported } from '../storage/reported'
import type { BiometricError } from './BiometricError'
import { enableBiometric } from './biometricLogin'
import { getPhoneBiometrics, type PhoneBiometrics } from './phoneBiometrics'
import { BiometricStatus, BiometricType } from './vocabulary'

type BiometricAuth = {
  biometricType: BiometricType
  /** Biometric login can't be offered on this phone as it is. */
  biometricIsNotSupported: boolean
  /** Switches biometric login on for whoever is logged in. */
  handleActivationMutation: UseMutationResult<void, BiometricError, void>
}

export const BiometricAuthContext = createContext<BiometricAuth | null>(null)

export function BiometricAuthProvider({ children }: { children: ReactNode }) {
  const { id } = useAuth()
  const queryClient = useQueryClient()
  const { status, type } = usePhoneBiometrics()
  const handleActivationMutation = useMutation<void, BiometricError>({
    mutationFn: () => enableBiometric(id),
    onSuccess: () => queryClient.invalidateQueries({ queryKey: authCacheKeys.isBiometricEnabled.all() }),
  })
  const { reset } = handleActivationMutation
  // What went wrong for one person is nothing to tell the next.
  useEffect(() => reset, [id, reset])
  const biometricIsNotSupported = status !== BiometricStatus.AVAILABLE
  return (
    <BiometricAuthContext value={{ biometricType: type, biometricIsNotSupported, handleActivationMutation }}>
      {children}
    </BiometricAuthContext>
  )
}

export function useBiometricAuthContext() {
  const context = use(BiometricAuthContext)
  if (!context) throw new Error('useBiometricAuthContext must be used within a BiometricAuthProvider')
  return context
}

/** Read again whenever the app comes back: the person may have set up a fingerprint meanwhile. */
function usePhoneBiometrics() {
  const [biometrics, setBiometrics] = useState<PhoneBiometrics>({
    status: BiometricStatus.NONE,
    type: BiometricType.NONE,
  })
  useEffect(() => {
    let isCurrent = true
    const read = async () => {
      const found = await reported(null, getPhoneBiometrics)
      if (found && isCurrent) setBiometrics(found)
    }
    void read()
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void read()
    })
    return () => {
      isCurrent = false
      subscription.remove()
    }
  }, [])
  return biometrics
}
