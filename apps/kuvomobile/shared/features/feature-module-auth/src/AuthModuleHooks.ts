import { useBiometricAuth } from './biometrics/useBiometricAuth'
import { useBiometricsActivationBanner } from './biometrics/useBiometricsActivationBanner'
import { useDisableBiometrics } from './biometrics/useDisableBiometrics'
import { useIsBiometricEnabled } from './biometrics/useIsBiometricEnabled'
import { useDeviceEnrollmentActivationBanner } from './devices/useDeviceEnrollmentActivationBanner'
import { useGetActiveSecureDeviceDetail } from './devices/useGetActiveSecureDeviceDetail'
import { useGetSecureDevice } from './devices/useGetSecureDevice'
import { useGetSecureDeviceIdvType } from './devices/useGetSecureDeviceIdvType'
import { useGetUserEnrolledDevice } from './devices/useGetUserEnrolledDevice'
import { useIsDeviceEnrolledForCurrentUser } from './devices/useIsDeviceEnrolledForCurrentUser'
import { useIsDeviceIdToggleOn } from './devices/useIsDeviceIdToggleOn'
import { useRegisterSecureDevice } from './devices/useRegisterSecureDevice'
import { useRegisterSecureDeviceFactory } from './devices/useRegisterSecureDeviceFactory'
import { useRegisterSecureDeviceLegacy } from './devices/useRegisterSecureDeviceLegacy'
import { useSecureDevice } from './devices/useSecureDevice'
import { useUpdateEnrolledDevice } from './devices/useUpdateEnrolledDevice'
import { useAuthenticatedUser } from './hooks/useAuthenticatedUser'
import { useCreateUserPasswordMutation } from './hooks/useCreateUserPasswordMutation'
import { useIsEmailVerified } from './hooks/useIsEmailVerified'
import { useTimer } from './hooks/useTimer'
import { useUserPassword } from './hooks/useUserPassword'
import { useAuthenticateKuvoUser } from './login/useAuthenticateKuvoUser'
import { useIdentifyThirdParties } from './session/identifyThirdParties'
import { useLogUser } from './session/rememberedUser'

export const AuthModuleHooks = {
  get useTimer() {
    return useTimer
  },
  get useAuthenticatedUser() {
    return useAuthenticatedUser
  },
  get useBiometricAuth() {
    return useBiometricAuth
  },
  get useIsBiometricEnabled() {
    return useIsBiometricEnabled
  },
  get useIsDeviceIdToggleOn() {
    return useIsDeviceIdToggleOn
  },
  get useIsEmailVerified() {
    return useIsEmailVerified
  },
  get useIdentifyThirdParties() {
    return useIdentifyThirdParties
  },
  get useSecureDevice() {
    return useSecureDevice
  },
  get useGetActiveSecureDeviceDetail() {
    return useGetActiveSecureDeviceDetail
  },
  get useGetSecureDevice() {
    return useGetSecureDevice
  },
  get useGetUserEnrolledDevice() {
    return useGetUserEnrolledDevice
  },
  get useUserPassword() {
    return useUserPassword
  },
  get useCreateUserPasswordMutation() {
    return useCreateUserPasswordMutation
  },
  get useDisableBiometrics() {
    return useDisableBiometrics
  },
  get useAuthenticateKuvoUser() {
    return useAuthenticateKuvoUser
  },
  get useIsDeviceEnrolledForCurrentUser() {
    return useIsDeviceEnrolledForCurrentUser
  },
  get useLogUser() {
    return useLogUser
  },
  get useRegisterSecureDevice() {
    return useRegisterSecureDevice
  },
  get useUpdateEnrolledDevice() {
    return useUpdateEnrolledDevice
  },
  get useRegisterSecureDeviceLegacy() {
    return useRegisterSecureDeviceLegacy
  },
  get useRegisterSecureDeviceFactory() {
    return useRegisterSecureDeviceFactory
  },
  get useBiometricsActivationBanner() {
    return useBiometricsActivationBanner
  },
  get useGetSecureDeviceIdvType() {
    return useGetSecureDeviceIdvType
  },
  get useDeviceEnrollmentActivationBanner() {
    return useDeviceEnrollmentActivationBanner
  },
}
