import { getToggle, IDENTITY_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { authCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useAuth } from '@kuvo/shared-state'
import { FeatureModuleSecureDeviceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { DISMISSED_DEVICE_BANNER, useDismissal } from '../hooks/useDismissal'
import { useIsDeviceEnrolledForCurrentUser } from './useIsDeviceEnrolledForCurrentUser'

/** Invites whoever is logged in on a phone that isn't their secure device. */
export function useDeviceEnrollmentActivationBanner() {
  // Memoised, the flag would be read once.
  'use no memo'
  const { id, isLoggedIn } = useAuth()
  const navigation = useKuvoNavigation()
  const { isSecureDeviceEnrolled, isLoading } = useIsDeviceEnrolledForCurrentUser()
  const { isDismissed, dismiss } = useDismissal(
    authCacheKeys.isDeviceEnrollmentBannerDismissed.detail(id),
    DISMISSED_DEVICE_BANNER,
  )
  const isOffered = Boolean(isLoggedIn) && getToggle(IDENTITY_FEATURE_TOGGLES.ENROLL_SECURE_DEVICE_RELEASE)
  return {
    isVisible: isOffered && !isSecureDeviceEnrolled && !isDismissed,
    onEnroll: () =>
      navigation.navigate(FeatureModuleSecureDeviceRoutes.FEATURE_MODULE_SECURE_DEVICE, {
        screen: FeatureModuleSecureDeviceRoutes.FEATURE_MODULE_IDENTITY_USER_DEVICES_DEVICE_ENROLLMENT_BANNER,
      }),
    onDismiss: dismiss,
    isLoading,
  }
}
