import { ContactSupport } from './ContactSupport'
import { MaxAttemptsEmailVerification } from './MaxAttemptsEmailVerification'
import { StartEmailVerification } from './StartEmailVerification'
import { ValidateEmailOtp } from './ValidateEmailOtp'

export const EmailVerificationScreens = {
  get StartEmailVerification() {
    return StartEmailVerification
  },
  get ValidateEmailOtp() {
    return ValidateEmailOtp
  },
  get MaxAttemptsEmailVerification() {
    return MaxAttemptsEmailVerification
  },
  get ContactSupport() {
    return ContactSupport
  },
}
