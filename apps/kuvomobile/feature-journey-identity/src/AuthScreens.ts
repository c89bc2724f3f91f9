import { secureDeviceScreens } from './secure-device/screens'

/** Screens of this journey that other stacks show too. */
export const AuthScreens = secureDeviceScreens
