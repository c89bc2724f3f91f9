import { type GqlClient, request } from '@kuvo/data-access-graphql'
import type { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { EmailVerificationModuleGql } from './EmailVerificationModuleGql'

export interface EmailVerificationStart {
  origin: string
  referenceId: string
  legalEntity: LegalEntity
}

/** Sends a code to the address that the company has on file, and says which verification it belongs to. */
export async function startEmailVerification({
  gqlClient,
  legalEntity,
  ...startEmailVerificationInput
}: EmailVerificationStart & { gqlClient: GqlClient }) {
  const answer = await request(gqlClient, EmailVerificationModuleGql.START_EMAIL_VERIFICATION_MUTATION, {
    variables: { startEmailVerificationInput },
    legalEntity,
    failure: 'Error starting email verification',
  })
  const { verificationId } = answer.startEmailVerification
  if (!verificationId) throw new Error('The started email verification has no id')
  return verificationId
}
