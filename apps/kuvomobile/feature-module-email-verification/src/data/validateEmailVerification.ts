import { type GqlClient, request } from '@kuvo/data-access-graphql'
import type { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { EmailVerificationModuleGql } from './EmailVerificationModuleGql'

export interface EmailVerificationCode {
  emailVerificationId: string
  otp: string
  legalEntity: LegalEntity
}

/** A wrong code is an answer too: only the status “Validated” means that the person has the address. */
export async function validateEmailVerification({
  gqlClient,
  legalEntity,
  ...validateEmailVerificationInput
}: EmailVerificationCode & { gqlClient: GqlClient }) {
  if (!validateEmailVerificationInput.emailVerificationId) throw new Error('No email verification was started')
  const answer = await request(gqlClient, EmailVerificationModuleGql.VALIDATE_EMAIL_VERIFICATION_MUTATION, {
    variables: { validateEmailVerificationInput },
    legalEntity,
    failure: 'Error validating email verification',
  })
  return answer.validateEmailVerificationOtp.status
}
