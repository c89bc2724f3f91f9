export { SecurityVerificationProvider, useSecurityVerificationContext } from './SecurityVerificationProvider'
export { useEmailVerificationHandler } from './useEmailVerificationHandler'
export { useIdentityVerificationHandler } from './useIdentityVerificationHandler'
