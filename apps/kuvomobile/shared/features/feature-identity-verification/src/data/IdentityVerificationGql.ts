import { GET_LEGAL_CONSENTS_QUERY, REGISTER_LEGAL_CONSENTS_MUTATION } from '@kuvo/data-access-legal-consents'
import { gql } from '@kuvo/shared-bff-util-documents'

export const IdentityVerificationGql = {
  GET_IDENTITY_VERIFICATION_JOURNEY_SCREEN_QUERY: gql(`
  query GetIdentityVerificationJourneyScreen($getIdentityVerificationJourneyScreenInput: GetIdentityVerificationJourneyScreenInput!) {
    getIdentityVerificationJourneyScreen(getIdentityVerificationJourneyScreenInput: $getIdentityVerificationJourneyScreenInput) {
      screen
      fallbackProcessId
      provider
    }
  }
`),
  START_IDENTITY_VERIFICATION_MUTATION: gql(`
  mutation StartIdentityVerification($startIdentityVerificationInput: StartIdentityVerificationInput!) {
    startIdentityVerification(startIdentityVerificationInput: $startIdentityVerificationInput) {
      id
    }
  }
`),
  GET_IDENTITY_VERIFICATION_BY_REFERENCE_ID: gql(`
  query GetIdentityVerificationByReferenceId($getIdentityVerificationByReferenceIdInput: GetIdentityVerificationByReferenceIdInput!) {
    getIdentityVerificationByReferenceId(getIdentityVerificationByReferenceIdInput: $getIdentityVerificationByReferenceIdInput) {
      id
    }
  }
`),
  ACKNOWLEDGE_PHOTO_MUTATION: gql(`
  mutation AcknowledgePhoto($acknowledgePhotoInput: AcknowledgePhotoInput!) {
    acknowledgeIdentityVerificationPhoto(acknowledgePhotoInput: $acknowledgePhotoInput) {
      success
    }
  }
`),
  GET_PRESIGNED_URL_QUERY: gql(`
  query GetPresignedUrl($input: GetPresignedUrlInput!) {
    getPresignedUrl(getPresignedUrlInput: $input) {
      photoId
      url
    }
  }
`),
  GET_IDENTITY_VERIFICATION_FEEDBACK_QUERY: gql(`
  query GetIdentityVerificationFeedback($getIdentityVerificationFeedbackInput: GetIdentityVerificationFeedbackInput!) {
    getIdentityVerificationFeedback(getIdentityVerificationFeedbackInput: $getIdentityVerificationFeedbackInput) {
      feedback
      photosToRetake
    }
  }
`),
  GET_VERIFF_SESSION_URL_QUERY: gql(`
  query GetVeriffSessionUrl($getVeriffSessionUrlInput: GetVeriffSessionUrlInput!) {
    getVeriffSessionUrl(getVeriffSessionUrlInput: $getVeriffSessionUrlInput) {
      identityVerificationType
      sessionUrl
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
  ACKNOWLEDGE_IDENTITY_VERIFICATION_FEEDBACK_MUTATION: gql(`
  mutation AcknowledgeIdentityVerificationFeedback($acknowledgeIdentityVerificationFeedbackInput: AcknowledgeIdentityVerificationFeedbackInput!) {
    acknowledgeIdentityVerificationFeedback(acknowledgeIdentityVerificationFeedbackInput: $acknowledgeIdentityVerificationFeedbackInput) {
      received
    }
  }
`),
  TRIGGER_IDENTITY_VERIFICATION_FALLBACK_MUTATION: gql(`
  mutation TriggerIdentityVerificationFallback($triggerIdentityVerificationFallbackInput: TriggerIdentityVerificationFallbackInput!) {
    triggerIdentityVerificationFallback(triggerIdentityVerificationFallbackInput: $triggerIdentityVerificationFallbackInput) {
      received
    }
  }
`),
  REGISTER_LEGAL_CONSENTS_MUTATION,
  GET_LEGAL_CONSENTS_QUERY,
}
