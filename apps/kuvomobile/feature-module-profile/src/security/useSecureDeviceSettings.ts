import { getToggle, IDENTITY_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { AuthModuleHooks } from '@kuvo/feature-module-auth'
import { FeatureModuleSecureDeviceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { modelName } from 'expo-device'

/** Whether this phone is the person's secure device, and the way to make it one. */
export function useSecureDeviceSettings() {
  // Memoised, the flag would be read once.
  'use no memo'
  const navigation = useKuvoNavigation()
  const { isSecureDeviceEnrolled, isLoading } = AuthModuleHooks.useIsDeviceEnrolledForCurrentUser()
  return {
    isSecureDeviceEnrolled,
    isLoading,
    isSecureDeviceFeatureEnabled: getToggle(IDENTITY_FEATURE_TOGGLES.ENROLL_SECURE_DEVICE_RELEASE),
    handleSecureDeviceToggle: () =>
      navigation.navigate(FeatureModuleSecureDeviceRoutes.FEATURE_MODULE_SECURE_DEVICE, {
        screen: FeatureModuleSecureDeviceRoutes.FEATURE_MODULE_IDENTITY_USER_DEVICES_DEVICE_ENROLLMENT_BANNER,
      }),
    deviceName: modelName ?? '',
  }
}
