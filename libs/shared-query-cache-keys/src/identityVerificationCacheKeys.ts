/*
 * Cache keys under the identity verification scope. Feedback, screen and session address are kept
 * per verification; `result` and `fallback` have one key each, whatever the verification.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.IDENTITY_VERIFICATION]
const details = (identityVerificationId: KeyPart) => [identityVerificationId]

export const identityVerificationCacheKeys = {
  all,
  feedback: keys(all, 'feedback', { details }),
  screen: keys(all, 'screen', { details }),
  veriffSessionUrl: keys(all, 'veriff-session-url', { details }),
  result: keys(all, 'result'),
  fallback: keys(all, 'fallback'),
}
