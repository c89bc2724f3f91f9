import { useStartIdentityVerificationProcess } from './process/useStartIdentityVerificationProcess'
import { useSecurityVerification } from './security/useSecurityVerification'

export const IdentityVerificationHooks = {
  get useStartIdentityVerificationProcess() {
    return useStartIdentityVerificationProcess
  },
  get useSecurityVerification() {
    return useSecurityVerification
  },
}
