import { DeviceEnrollmentBanner } from './DeviceEnrollmentBanner'
import { EnrollmentConfirmationStarting } from './EnrollmentConfirmationStarting'

/** Screens that other stacks take from the journey. */
export const secureDeviceScreens = {
  get DeviceEnrollmentBanner() {
    return DeviceEnrollmentBanner
  },
  get EnrollmentConfirmationStarting() {
    return EnrollmentConfirmationStarting
  },
}
