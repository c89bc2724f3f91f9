import { type GqlClient, handleGraphQLErrors } from '@kuvo/data-access-graphql'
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
  const answer = await gqlClient.mutate({
    mutation: EmailVerificationModuleGql.VALIDATE_EMAIL_VERIFICATION_MUTATION,
    variables: { validateEmailVerificationInput },
    errorPolicy: 'all',
    context: { headers: { 'x-legal-entity': legalEntity } },
  })
  return handleGraphQLErrors(answer, 'Error validating email verification')?.validateEmailVerificationOtp.status
}
