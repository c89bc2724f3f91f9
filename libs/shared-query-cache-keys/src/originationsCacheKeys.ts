/*
 * Cache keys under the originations scope.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.ORIGINATIONS]
const application = keys(all, 'application', { details: (applicationId: KeyPart) => [applicationId] })

/**
 * The token lies under the application group, so invalidating `application.all()` reaches it
 * together with the details.
 */
export const originationsCacheKeys = {
  all,
  application: { ...application, token: keys(application.all, 'token') },
  preapproval: keys(all, 'preapproval'),
}
