/*
 * Sends the consents of one company in a GraphQL mutation and rejects on an unsuccessful answer,
 * so a caller can tell failure from the promise alone.
 */
import { type GqlClient, handleGraphQLErrors } from '@kuvo/data-access-graphql'
import type { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { IdentityModuleGql } from '../../data/IdentityModuleGql'
import type { LegalConsentItem } from '../types'

type Registration = { gqlClient: GqlClient; legalConsents: LegalConsentItem[] }

/** Each company registers its own consents. */
export async function RegisterLegalConsents({ gqlClient, legalConsents }: Registration, legalEntity: LegalEntity) {
  // With this errorPolicy, GraphQL errors come back inside the answer, where the check below finds
  // them.
  const answer = await gqlClient.mutate({
    mutation: IdentityModuleGql.REGISTER_LEGAL_CONSENTS_MUTATION,
    variables: { input: { legalConsents } },
    context: { headers: { 'x-legal-entity': legalEntity } },
    errorPolicy: 'all',
  })
  const data = handleGraphQLErrors(answer, 'Error registering legal consents')
  // Missing data counts as a failure too, not just success being false.
  if (!data?.registerLegalConsents.success) throw new Error('Error registering legal consents')
  return data
}
