import { checkIsDeviceEnrolled } from './devices/checkIsDeviceEnrolled'
import { loginWithOtp, loginWithPassword, startLoginPasswordLess } from './login/services'
import { refreshSession } from './session/refreshSession'

export const AuthModuleServices = {
  get checkIsDeviceEnrolled() {
    return checkIsDeviceEnrolled
  },
  get startLoginPasswordLess() {
    return startLoginPasswordLess
  },
  get loginWithOtp() {
    return loginWithOtp
  },
  get refreshSession() {
    return refreshSession
  },
  get loginWithPassword() {
    return loginWithPassword
  },
}
