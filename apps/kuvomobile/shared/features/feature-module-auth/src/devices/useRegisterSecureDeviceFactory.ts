import { getToggle, IDENTITY_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useRegisterSecureDevice } from './useRegisterSecureDevice'
import { useRegisterSecureDeviceLegacy } from './useRegisterSecureDeviceLegacy'

/** Callers don't wait for the registration: it must not hold up a login. */
export function useRegisterSecureDeviceFactory() {
  // Memoised, the flag would be read once.
  'use no memo'
  const { handleDeviceRegistration } = useRegisterSecureDevice()
  const { mutateAsync } = useRegisterSecureDeviceLegacy()
  const isNewRoad = getToggle(IDENTITY_FEATURE_TOGGLES.REGISTER_SECURE_DEVICE_RELEASE)
  return { registerDevice: (isNewRoad ? handleDeviceRegistration : mutateAsync) as () => Promise<unknown> }
}
