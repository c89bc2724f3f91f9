/*
 * Cache keys under the shared scope: three entries without arguments, hence one key for each.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.SHARED]

export const sharedCacheKeys = {
  all,
  lastLoginDate: keys(all, 'last-login-date'),
  initialCartInfo: keys(all, 'initial-cart-info'),
  subsectionRecommendations: keys(all, 'subsection-recommendations'),
}
