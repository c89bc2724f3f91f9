import { useQuery } from '@kuvo/data-access-graphql'
import type { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { IdentityVerificationGql } from '../data/IdentityVerificationGql'

/** What was accepted so far: the last known answer at once, and the server’s own when it comes. */
export const useGetLegalConsents = (legalEntity: LegalEntity) =>
  useQuery(IdentityVerificationGql.GET_LEGAL_CONSENTS_QUERY, {
    fetchPolicy: 'cache-and-network',
    context: { headers: { 'x-legal-entity': legalEntity } },
  })
