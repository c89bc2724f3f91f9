import { authCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useAuth } from '@kuvo/shared-state'
import { useQuery } from '@tanstack/react-query'
import { DISMISSED_BIOMETRICS_BANNER, useDismissal } from '../hooks/useDismissal'
import { useBiometricAuthContext } from './BiometricAuthContext'
import { hasDisabledBiometrics } from './biometricLogin'
import { useIsBiometricEnabled } from './useIsBiometricEnabled'

/** Offers biometric login to whoever could use it, hasn't, and hasn't said no. */
export function useBiometricsActivationBanner() {
  const { id } = useAuth()
  const { biometricIsNotSupported, handleActivationMutation } = useBiometricAuthContext()
  const { data: isEnabled = true } = useIsBiometricEnabled()
  const { data: isUnwanted = true } = useQuery({
    queryKey: [...authCacheKeys.isBiometricEnabled.all(), 'unwanted'],
    queryFn: hasDisabledBiometrics,
  })
  const { isDismissed, dismiss } = useDismissal(
    authCacheKeys.isBiometricsActivationBannerDismissed.detail(id),
    DISMISSED_BIOMETRICS_BANNER,
  )
  return {
    isVisible: !biometricIsNotSupported && !isEnabled && !isUnwanted && !isDismissed,
    onActivate: () => handleActivationMutation.mutate(),
    onDismiss: dismiss,
    isActivating: handleActivationMutation.isPending,
  }
}
