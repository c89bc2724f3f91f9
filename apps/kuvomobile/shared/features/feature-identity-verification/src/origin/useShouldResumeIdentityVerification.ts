import { useIdentityVerificationRequest } from '../state/useIdentityVerificationRequest'
import { IdentityVerificationStartStrategy } from './IdentityVerificationStartStrategy'
import { entryFor, StartBehaviorByOrigin } from './origins'

export function useShouldResumeIdentityVerification() {
  const origin = useIdentityVerificationRequest()?.origin
  if (!origin) throw new Error('Identity verification origin is required')
  return { idvStartStrategy: entryFor(StartBehaviorByOrigin, origin) ?? IdentityVerificationStartStrategy.CREATE }
}
