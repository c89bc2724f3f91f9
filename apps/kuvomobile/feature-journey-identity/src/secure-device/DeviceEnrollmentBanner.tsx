/*
 * Ties the invitation to what it can do: beginning starts an identity verification, skipping
 * leaves the enrolment. The type of verification is loaded first, and the button waits for it. The
 * verification is told which stack and screen to come back to, and that screen then checks whether
 * the phone has been enrolled.
 */
import { IdentityVerificationHooks } from '@kuvo/feature-identity-verification'
import { AuthModuleHooks } from '@kuvo/feature-module-auth'
import { IdentityVerificationOriginSAS } from '@kuvo/shared-state'
import { FeatureModuleSecureDeviceRoutes } from '@kuvo/util-navigation'
import { DeviceEnrollmentBannerV1 } from './DeviceEnrollmentBannerV1'
import { useLeaveEnrollment } from './useLeaveEnrollment'

const { FEATURE_MODULE_SECURE_DEVICE, FEATURE_MODULE_IDENTITY_USER_DEVICES_ENROLLMENT_CONFIRMATION } =
  FeatureModuleSecureDeviceRoutes

/** Invites to make this phone the secure device; that takes an identity verification. */
export function DeviceEnrollmentBanner() {
  const { idvType, isLoading } = AuthModuleHooks.useGetSecureDeviceIdvType()
  const { startVerificationProcess } = IdentityVerificationHooks.useStartIdentityVerificationProcess()
  const leaveEnrollment = useLeaveEnrollment()

  // Each press draws a new reference id, so two attempts never share one.
  const begin = () =>
    startVerificationProcess({
      referenceId: crypto.randomUUID(),
      origin: IdentityVerificationOriginSAS.ENROLL_SECURE_DEVICE,
      type: idvType,
      originStackNavigator: FEATURE_MODULE_SECURE_DEVICE,
      callbackScreenName: FEATURE_MODULE_IDENTITY_USER_DEVICES_ENROLLMENT_CONFIRMATION,
    })

  return (
    <DeviceEnrollmentBannerV1 handleBegin={begin} handleSkipEnrollment={leaveEnrollment} isIdvTypeLoading={isLoading} />
  )
}
