import { useIdentityVerificationRequest } from '../state/useIdentityVerificationRequest'
import { entryFor, LegalEntityByOrigin } from './origins'

/** The company of the running verification; none for an origin that nobody knows. */
export function useLegalEntityByOrigin() {
  const { origin = '' } = useIdentityVerificationRequest() ?? {}
  return { legalEntity: entryFor(LegalEntityByOrigin, origin) }
}
