/*
 * Holds the two GraphQL mutations of the flow: the first starts a verification and answers its id,
 * the second checks a code and answers a status. The request functions read the answers by the
 * root field names used here.
 */
import { gql } from '@kuvo/shared-bff-util-documents'

export const EmailVerificationModuleGql = {
  START_EMAIL_VERIFICATION_MUTATION: gql(`
  mutation StartEmailVerification($startEmailVerificationInput: StartEmailVerificationInput!) {
    startEmailVerification(startEmailVerificationInput: $startEmailVerificationInput) {
      verificationId
    }
  }
`),
  VALIDATE_EMAIL_VERIFICATION_MUTATION: gql(`
  mutation ValidateEmailVerificationOtp($validateEmailVerificationInput: ValidateEmailVerificationInput!) {
    validateEmailVerificationOtp(validateEmailVerificationInput: $validateEmailVerificationInput) {
      status
    }
  }
`),
}
