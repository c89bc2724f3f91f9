/*
 * Reads what is noted for a person, sends it in one request per company at the same time, and
 * writes back only what failed. It rejects after that, so a retry reads and sends just the
 * remainder.
 */
import { getGqlClientInstance } from '@kuvo/data-access-graphql'
import { RegisterLegalConsents } from '@kuvo/data-access-legal-consents'
import { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { getUnregisteredConsents, setUnregisteredConsents } from './unregisteredConsents'

/** Registers what the server doesn’t know yet of this person, who has to be logged in. What fails stays for later. */
export async function registerConsentsOf(userId: string) {
  const items = await getUnregisteredConsents(userId)
  if (items.length === 0) return
  const groups = [LegalEntity.Cf, LegalEntity.Sas]
    .map((entity) => ({ entity, legalConsents: items.filter(({ legalEntity }) => legalEntity === entity) }))
    .filter(({ legalConsents }) => legalConsents.length > 0)
  const gqlClient = getGqlClientInstance()
  // Waits for both companies even if one fails. Results keep the order of the groups, which the
  // match by index below relies on.
  const results = await Promise.allSettled(
    groups.map(({ entity, legalConsents }) => RegisterLegalConsents({ gqlClient, legalConsents }, entity)),
  )
  const failed = groups.filter((_, index) => results[index]?.status === 'rejected')
  // If nothing failed the list is empty, which removes the person's entry.
  await setUnregisteredConsents(
    userId,
    failed.flatMap(({ legalConsents }) => legalConsents),
  )
  const failure = results.find((result) => result.status === 'rejected')
  if (failure) throw failure.reason
}
