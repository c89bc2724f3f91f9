export { CodeScreen } from './code/CodeScreen'
export { useCodeResending } from './code/useCodeResending'
export { IdentityVerificationHooks } from './IdentityVerificationHooks'
export { PhoneValidationEvents } from './phone-validation/PhoneValidationEvents'
export { rejectPhoneValidationRef } from './phone-validation/rejectPhoneValidationRef'
export { IdentityVerificationProvider } from './process/IdentityVerificationProvider'
export type { StartVerificationProcessProps } from './process/StartVerificationProcessProps'
export { SecurityVerificationMethod } from './security/SecurityVerificationMethod'
export { IdentityVerificationContext, useIdentityVerificationContext } from './state/IdentityVerificationContext'
export {
  identityVerificationStore,
  setIdentityVerification,
  setSelectedDocumentInIdv,
} from './state/identityVerificationStore'
