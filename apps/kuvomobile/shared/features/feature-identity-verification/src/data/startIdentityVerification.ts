import { type GqlClient, handleGraphQLErrors } from '@kuvo/data-access-graphql'
import type { StartIdentityVerificationInput } from '@kuvo/shared-bff-util-documents'
import { IdentityVerificationGql } from './IdentityVerificationGql'
import { legalEntityOf } from './legalEntityOf'

/** Opens a verification at the server and answers its id. */
export async function startIdentityVerification(gqlClient: GqlClient, input: StartIdentityVerificationInput) {
  const answer = await gqlClient.mutate({
    mutation: IdentityVerificationGql.START_IDENTITY_VERIFICATION_MUTATION,
    variables: { startIdentityVerificationInput: input },
    errorPolicy: 'all',
    context: { headers: { 'x-legal-entity': legalEntityOf(input.origin) } },
  })
  const id = handleGraphQLErrors(answer, 'Failed to get identity verification ID')?.startIdentityVerification.id
  if (!id) throw new Error('Failed to get identity verification ID')
  return id
}
