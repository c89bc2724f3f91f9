import { type GqlClient, orNothing, request } from '@kuvo/data-access-graphql'
import type { LegalEntity, PhotoType, StartIdentityVerificationInput } from '@kuvo/shared-bff-util-documents'
import { IdentityVerificationGql as Gql } from './IdentityVerificationGql'

interface Call {
  gqlClient: GqlClient
  /** The company that the verification belongs to. */
  legalEntity: LegalEntity
}

interface CallAbout extends Call {
  identityVerificationId: string
}

/** All that is said to the server about a verification. */
export const IdentityVerificationAdapters = {
  getIdentityVerificationByReferenceId: ({ gqlClient, legalEntity, referenceId }: Call & { referenceId: string }) =>
    request(gqlClient, Gql.GET_IDENTITY_VERIFICATION_BY_REFERENCE_ID, {
      variables: { getIdentityVerificationByReferenceIdInput: { referenceId } },
      failure: 'Error fetching identity verification by reference id',
      legalEntity,
    }),

  /** An empty id when the server refused; nothing at all when its answer never came, and it may have begun one. */
  async startIdentityVerification({
    gqlClient,
    legalEntity,
    identityVerification,
    idempotencyKey,
  }: Call & { identityVerification: StartIdentityVerificationInput; idempotencyKey?: string }) {
    try {
      const data = await request(gqlClient, Gql.START_IDENTITY_VERIFICATION_MUTATION, {
        variables: { startIdentityVerificationInput: identityVerification },
        failure: 'Error starting identity verification',
        partial: true,
        legalEntity,
        idempotencyKey,
      }).catch(orNothing)
      const identityVerificationId = data?.startIdentityVerification?.id ?? ''
      if (!identityVerificationId) console.log('Failed to get identity verification ID from response')
      return { identityVerificationId }
    } catch (error) {
      console.log('Failed to get identity verification ID', error)
    }
  },

  getIdentityVerificationJourneyScreen: ({
    gqlClient,
    legalEntity,
    identityVerificationId,
    thirdPartyIdvStarted = false,
  }: CallAbout & { thirdPartyIdvStarted?: boolean }) =>
    request(gqlClient, Gql.GET_IDENTITY_VERIFICATION_JOURNEY_SCREEN_QUERY, {
      variables: { getIdentityVerificationJourneyScreenInput: { identityVerificationId, thirdPartyIdvStarted } },
      failure: 'Error fetching identity verification journey screen',
      legalEntity,
    }),

  async getPresignedUrlQuery({
    gqlClient,
    legalEntity,
    identityVerificationId,
    photoType,
  }: CallAbout & { photoType: PhotoType }) {
    const failure = 'Failed to get presigned url'
    const variables = { input: { identityVerificationId, photoType } }
    const options = { variables, failure, partial: true, legalEntity }
    const answer = await request(gqlClient, Gql.GET_PRESIGNED_URL_QUERY, options).catch(() => undefined)
    if (!answer?.getPresignedUrl) throw new Error(failure)
    return answer.getPresignedUrl
  },

  async AcknowledgePhotoMutation({
    gqlClient,
    legalEntity,
    identityVerificationId,
    photoType,
    photoId,
  }: CallAbout & { photoType: PhotoType; photoId: string }) {
    const failure = 'Failed to acknowledge photo'
    const variables = { acknowledgePhotoInput: { photoType, photoId, identityVerificationId } }
    const options = { variables, failure, partial: true, legalEntity }
    const answer = await request(gqlClient, Gql.ACKNOWLEDGE_PHOTO_MUTATION, options).catch(() => undefined)
    const success = answer?.acknowledgeIdentityVerificationPhoto?.success
    if (!success) throw new Error(failure)
    return { success }
  },

  getIdentityVerificationFeedback: ({ gqlClient, legalEntity, identityVerificationId }: CallAbout) =>
    request(gqlClient, Gql.GET_IDENTITY_VERIFICATION_FEEDBACK_QUERY, {
      variables: { getIdentityVerificationFeedbackInput: { identityVerificationId } },
      failure: 'Error fetching identity verification feedback',
      legalEntity,
    }),

  acknowledgeIdentityVerificationFeedback: ({
    gqlClient,
    legalEntity,
    identityVerificationId,
    userId,
  }: CallAbout & { userId: string }) =>
    request(gqlClient, Gql.ACKNOWLEDGE_IDENTITY_VERIFICATION_FEEDBACK_MUTATION, {
      variables: { acknowledgeIdentityVerificationFeedbackInput: { identityVerificationId, userId } },
      failure: 'Error acknowledging identity verification feedback',
      legalEntity,
    }),

  getVeriffSessionUrl: ({ gqlClient, legalEntity, identityVerificationId }: CallAbout) =>
    request(gqlClient, Gql.GET_VERIFF_SESSION_URL_QUERY, {
      variables: { getVeriffSessionUrlInput: { identityVerificationId } },
      failure: 'Error fetching veriff session url',
      legalEntity,
    }),

  triggerIdentityVerificationFallback: ({
    gqlClient,
    legalEntity,
    identityVerificationId,
    fallbackType,
    reason,
  }: CallAbout & { fallbackType: string; reason: string }) =>
    request(gqlClient, Gql.TRIGGER_IDENTITY_VERIFICATION_FALLBACK_MUTATION, {
      variables: { triggerIdentityVerificationFallbackInput: { identityVerificationId, fallbackType, reason } },
      failure: 'Error triggering identity verification fallback',
      legalEntity,
    }),
}
