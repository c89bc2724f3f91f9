/*
 * Cache keys under the favorites scope. Its three entries are siblings: invalidating
 * `favorites.all()` doesn't reach the two kept per account.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.FAVORITES]

export const favoritesCacheKeys = {
  all,
  favorites: keys(all, 'favorites'),
  favoriteAccounts: keys(all, 'favorite-accounts', { detail: (input: KeyPart) => [input] }),
  favoriteByAccount: keys(all, 'favorite-by-account', { detail: (accountNumber: KeyPart) => [accountNumber] }),
}
