import { useQuery } from '@kuvo/data-access-graphql'
import type { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { IdentityVerificationGql } from '../data/IdentityVerificationGql'

/** What has become of the verification of a reference. */
export function useGetIdentityVerificationResult({
  legalEntity,
  referenceId = '',
}: {
  legalEntity?: LegalEntity
  referenceId?: string
}) {
  const { data, loading, error } = useQuery(IdentityVerificationGql.GET_IDENTITY_VERIFICATION_RESULT_QUERY, {
    variables: { getIdentityVerificationResultInput: { referenceId } },
    context: { headers: { 'x-legal-entity': legalEntity } },
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
    skip: !referenceId || !legalEntity,
  })
  return { isLoading: loading, isError: Boolean(error), error, ...data?.getIdentityVerificationResult }
}
