import { useGetLegalConsents } from './consents/useGetLegalConsents'
import { useRegisterLegalConsents } from './consents/useRegisterLegalConsents'
import { useShouldResumeIdentityVerification } from './origin/useShouldResumeIdentityVerification'
import { useUploadIdentityImage } from './photos/useUploadIdentityImage'
import { useStartCellphoneValidationProcess, useStartEmailVerificationProcess } from './process/otherVerifications'
import {
  useAcknowledgeIdentityVerificationFeedback,
  useIdentityVerificationFeedback,
} from './process/useIdentityVerificationFeedback'
import { useIdentityVerificationQuery } from './process/useIdentityVerificationQuery'
import { useStartIdentityVerification } from './process/useStartIdentityVerification'
import { useStartIdentityVerificationProcess } from './process/useStartIdentityVerificationProcess'
import { useVerifyExistingApplication } from './process/useVerifyExistingApplication'
import { useSecurityVerification } from './security/useSecurityVerification'
import { useSecurityVerificationWithTimeout } from './security/useSecurityVerificationWithTimeout'
import { useVerificationProcessSelector } from './state/useVerificationProcessSelector'
import { useGetIdentityVerificationResult } from './veriff/useGetIdentityVerificationResult'
import { useGetVeriffSessionUrl } from './veriff/useGetVeriffSessionUrl'
import { useTriggerIdentityVerificationFallback } from './veriff/useTriggerIdentityVerificationFallback'
import { useVeriff } from './veriff/useVeriff'

/** What other features do with an identity verification. Each hook is read when somebody first asks for it. */
export const IdentityVerificationHooks = {
  get useStartIdentityVerification() {
    return useStartIdentityVerification
  },
  get useVerifyExistingApplication() {
    return useVerifyExistingApplication
  },
  get useIdentityVerificationQuery() {
    return useIdentityVerificationQuery
  },
  get useStartEmailVerificationProcess() {
    return useStartEmailVerificationProcess
  },
  get useStartCellphoneValidationProcess() {
    return useStartCellphoneValidationProcess
  },
  get useVerificationProcessSelector() {
    return useVerificationProcessSelector
  },
  get useIdentityVerificationFeedback() {
    return useIdentityVerificationFeedback
  },
  get useAcknowledgeIdentityVerificationFeedback() {
    return useAcknowledgeIdentityVerificationFeedback
  },
  get useUploadIdentityImage() {
    return useUploadIdentityImage
  },
  get useStartIdentityVerificationProcess() {
    return useStartIdentityVerificationProcess
  },
  get useGetVeriffSessionUrl() {
    return useGetVeriffSessionUrl
  },
  get useGetIdentityVerificationResult() {
    return useGetIdentityVerificationResult
  },
  get useTriggerIdentityVerificationFallback() {
    return useTriggerIdentityVerificationFallback
  },
  get useVeriff() {
    return useVeriff
  },
  get useShouldResumeIdentityVerification() {
    return useShouldResumeIdentityVerification
  },
  get useSecurityVerification() {
    return useSecurityVerification
  },
  get useSecurityVerificationWithTimeout() {
    return useSecurityVerificationWithTimeout
  },
  get useRegisterLegalConsents() {
    return useRegisterLegalConsents
  },
  get useGetLegalConsents() {
    return useGetLegalConsents
  },
}
