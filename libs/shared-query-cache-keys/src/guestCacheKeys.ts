/*
 * Cache keys under the guest scope; a merchant list's slugs form one single part.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.GUEST]

export const guestCacheKeys = {
  all,
  merchantList: keys(all, 'merchant-list', { details: (merchantSlugList: KeyPart) => [merchantSlugList] }),
}
