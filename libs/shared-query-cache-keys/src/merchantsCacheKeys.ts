/*
 * Cache keys under the merchants scope. `merchantList.list` takes all slugs as one part, while a
 * profile's key holds the slug and then the client, so each client has its own.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.MERCHANTS]

export const merchantsCacheKeys = {
  all,
  merchantList: keys(all, 'merchant-list', { list: (merchantSlugList: KeyPart) => [merchantSlugList] }),
  merchantProfile: keys(all, 'merchant-profile', {
    /** `clientId` is "unauthenticated" when there is no client. */
    detail: (merchantSlug: KeyPart, clientId: KeyPart) => [merchantSlug, clientId],
  }),
  merchantProducts: keys(all, 'merchant-products', { detail: (id: KeyPart) => [id] }),
}
