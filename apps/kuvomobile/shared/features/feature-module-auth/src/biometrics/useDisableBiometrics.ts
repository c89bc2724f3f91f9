import { authCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { disableBiometric } from './biometricLogin'

export function useDisableBiometrics() {
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn: () => disableBiometric(),
    onSuccess: () => queryClient.invalidateQueries({ queryKey: authCacheKeys.isBiometricEnabled.all() }),
  })
}
