import { SecurityVerificationMethod } from './SecurityVerificationMethod'
import type { SecurityVerificationRequest } from './SecurityVerificationRequest'
import { useEmailVerificationHandler } from './useEmailVerificationHandler'
import { useIdentityVerificationHandler } from './useIdentityVerificationHandler'

/** Has somebody prove who they are before a sensitive step, and tells afterwards whether they did. */
export function useSecurityVerification(method: SecurityVerificationMethod) {
  const email = useEmailVerificationHandler()
  const identity = useIdentityVerificationHandler()
  const { EMAIL_VERIFICATION, SOFT, HARD, PHONE_VERIFICATION, BIOMETRIC } = SecurityVerificationMethod
  const handlers: Partial<Record<string, typeof email>> = {
    [EMAIL_VERIFICATION]: email,
    [SOFT]: identity,
    [HARD]: identity,
  }

  function executeVerification(request: SecurityVerificationRequest) {
    const kind = request.type ?? method
    const handler = handlers[kind]
    if (handler) return handler.execute(request)
    const isPlanned = kind === PHONE_VERIFICATION || kind === BIOMETRIC
    throw new Error(
      isPlanned ? 'Security verification not implemented yet' : `Unsupported validation type: ${String(kind)}`,
    )
  }

  return {
    executeVerification,
    isVerified: ({ id, type = method }: Pick<SecurityVerificationRequest, 'id' | 'type'>) =>
      handlers[type]?.isValidated(id) ?? false,
  }
}
