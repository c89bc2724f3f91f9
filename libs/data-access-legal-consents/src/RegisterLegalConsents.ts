import { type GqlClient, request } from '@kuvo/data-access-graphql'
import type { LegalConsentInput, LegalEntity } from '@kuvo/shared-bff-util-documents'
import { REGISTER_LEGAL_CONSENTS_MUTATION } from './documents'

type Registration = { gqlClient: GqlClient; legalConsents: LegalConsentInput[] }

/** Each company registers its own consents. What the server doesn’t confirm is not registered, and fails. */
export async function RegisterLegalConsents({ gqlClient, legalConsents }: Registration, legalEntity: LegalEntity) {
  const failure = 'Error registering legal consents'
  const data = await request(gqlClient, REGISTER_LEGAL_CONSENTS_MUTATION, {
    variables: { input: { legalConsents } },
    failure,
    legalEntity,
  })
  if (!data.registerLegalConsents.success) throw new Error(failure)
  return data
}
