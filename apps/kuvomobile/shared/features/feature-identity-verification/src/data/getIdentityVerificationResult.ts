import { type GqlClient, handleGraphQLErrors } from '@kuvo/data-access-graphql'
import type { StartIdentityVerificationInput } from '@kuvo/shared-bff-util-documents'
import { IdentityVerificationGql } from './IdentityVerificationGql'
import { legalEntityOf } from './legalEntityOf'

type Request = Pick<StartIdentityVerificationInput, 'referenceId' | 'origin'>

export async function getIdentityVerificationResult(gqlClient: GqlClient, { referenceId, origin }: Request) {
  const answer = await gqlClient.query({
    query: IdentityVerificationGql.GET_IDENTITY_VERIFICATION_RESULT_QUERY,
    variables: { getIdentityVerificationResultInput: { referenceId } },
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
    context: { headers: { 'x-legal-entity': legalEntityOf(origin) } },
  })
  const message = 'Error fetching identity verification result'
  const data = handleGraphQLErrors(answer, message)
  if (!data) throw new Error(message)
  return data.getIdentityVerificationResult.status
}
