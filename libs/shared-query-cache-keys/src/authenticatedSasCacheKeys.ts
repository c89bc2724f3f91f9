/*
 * Cache keys under the authenticated SAS scope: its prefix and one entry below it.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.AUTHENTICATED_SAS]

export const authenticatedSasCacheKeys = {
  all,
  registerAppsflyerSession: keys(all, 'register-appsflyer-session'),
}
