/*
 * Cache keys under the purchases scope; invalidating the `purchases` list leaves each single
 * `purchase` alone.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.PURCHASES]

export const purchasesCacheKeys = {
  all,
  purchases: keys(all, 'purchases'),
  purchase: keys(all, 'purchase', { detail: (applicationId: KeyPart) => [applicationId] }),
}
