import { DeviceEnrollmentBanner } from './secure-device/DeviceEnrollmentBanner'
import { EnrollmentConfirmationStarting } from './secure-device/EnrollmentConfirmationStarting'

/** Screens of this journey that other stacks show too. */
export const AuthScreens = {
  get DeviceEnrollmentBanner() {
    return DeviceEnrollmentBanner
  },
  get EnrollmentConfirmationStarting() {
    return EnrollmentConfirmationStarting
  },
}
