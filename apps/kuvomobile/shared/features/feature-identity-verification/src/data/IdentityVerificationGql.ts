import { gql } from '@kuvo/shared-bff-util-documents'

export const IdentityVerificationGql = {
  START_IDENTITY_VERIFICATION_MUTATION: gql(`
  mutation StartIdentityVerification($startIdentityVerificationInput: StartIdentityVerificationInput!) {
    startIdentityVerification(startIdentityVerificationInput: $startIdentityVerificationInput) {
      id
    }
  }
`),
  GET_IDENTITY_VERIFICATION_RESULT_QUERY: gql(`
  query GetIdentityVerificationResult($getIdentityVerificationResultInput: GetIdentityVerificationResultInput!) {
    getIdentityVerificationResult(getIdentityVerificationResultInput: $getIdentityVerificationResultInput) {
      status
      updatedAt
    }
  }
`),
}
