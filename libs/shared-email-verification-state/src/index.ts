export {
  type EmailVerificationState,
  emailVerificationActions,
  emailVerificationStore,
  initialState,
} from './emailVerificationStore'
