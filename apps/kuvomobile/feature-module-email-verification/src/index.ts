export {
  type EmailVerificationState,
  emailVerificationActions,
  emailVerificationStore,
} from '@kuvo/shared-email-verification-state'
export { EmailVerificationContext } from './flow/EmailVerificationContext'
export { EmailVerificationNavigation } from './flow/EmailVerificationNavigation'
export { EmailVerificationProvider } from './flow/EmailVerificationProvider'
export { EmailVerificationScreens } from './screens'
export { StartEmailVerification } from './screens/StartEmailVerification'
