/*
 * Joins newly given consents with those kept from before, notes them in storage, sends them per
 * company at the same time and leaves only the failed ones stored. It rejects with the first
 * failure, but not before storage is up to date.
 */
import { getGqlClientInstance } from '@kuvo/data-access-graphql'
import { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { RegisterLegalConsents } from './RegisterLegalConsents'
import type { LegalConsentItem } from './types'
import { getUnregisteredConsents, keepUnregisteredConsents } from './unregisteredConsents'

/** Registers the consents of whoever is logged in, with those that could not be registered before. */
export async function registerConsentsOf(userId: string, given: LegalConsentItem[] = []) {
  const earlier = await getUnregisteredConsents(userId)
  // True for a kept consent whose type is not given again. With DATA and ACCOUNT kept and DATA
  // given, ACCOUNT stays and the new DATA replaces the old.
  const isNew = ({ type }: LegalConsentItem) => !given.some((item) => item.type === type)
  const items = [...earlier.filter(isNew), ...given]
  // Noted before they are sent: the app may be closed meanwhile.
  if (items.length > 0) await keepUnregisteredConsents(userId, items)

  const gqlClient = getGqlClientInstance()
  const groups = [LegalEntity.Cf, LegalEntity.Sas]
    .map((entity) => ({ entity, legalConsents: items.filter(({ legalEntity }) => legalEntity === entity) }))
    .filter(({ legalConsents }) => legalConsents.length > 0)
  const results = await Promise.allSettled(
    groups.map(({ entity, legalConsents }) => RegisterLegalConsents({ gqlClient, legalConsents }, entity)),
  )
  const failed = groups.filter((_, index) => results[index]?.status === 'rejected')
  // With nothing to send, storage is left untouched. Otherwise an empty list of failures clears
  // the person's entry.
  if (items.length > 0) {
    await keepUnregisteredConsents(
      userId,
      failed.flatMap(({ legalConsents }) => legalConsents),
    )
  }
  const failure = results.find((result) => result.status === 'rejected')
  if (failure) throw failure.reason
}
