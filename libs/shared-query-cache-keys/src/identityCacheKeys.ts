/*
 * Cache keys under the identity scope; the account creation screen is kept per journey, legal
 * consents once.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.IDENTITY]

export const identityCacheKeys = {
  all,
  accountCreationScreen: keys(all, 'account-creation-screen', { detail: (journeyId: KeyPart) => [journeyId] }),
  legalConsents: keys(all, 'legal-consents'),
}
