import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { v4 } from 'uuid'
import type { SecurityVerificationMethod } from './SecurityVerificationMethod'
import type { SecurityVerificationRequest } from './SecurityVerificationRequest'
import { useSecurityVerification } from './useSecurityVerification'

export const DEFAULT_SECURITY_VERIFICATION_TIMEOUT = timeToMilliseconds(5, TIME_UNIT.minute)

interface Options {
  timeout?: number
  autoGenerateId?: boolean
  onTimeout?: (expiredId: string) => void
}

/** Keeps the id of a security verification for a while: then whoever asks has to verify again. */
export function useSecurityVerificationWithTimeout(
  method: SecurityVerificationMethod,
  { timeout = DEFAULT_SECURITY_VERIFICATION_TIMEOUT, autoGenerateId = true, onTimeout }: Options = {},
) {
  const { executeVerification, isVerified } = useSecurityVerification(method)
  const [verificationId, showVerificationId] = useState<string>()
  // Two requests in a row share the id, also before the next drawing.
  const current = useRef<string>(undefined)

  function setVerificationId(id?: string) {
    current.current = id
    showVerificationId(id)
  }

  const expire = useEffectEvent((id: string) => {
    setVerificationId(undefined)
    onTimeout?.(id)
  })
  useEffect(() => {
    if (!verificationId) return
    const timer = setTimeout(() => expire(verificationId), timeout)
    return () => clearTimeout(timer)
  }, [verificationId, timeout])

  function executeVerificationWithId(request: Omit<SecurityVerificationRequest, 'id'>) {
    if (!current.current && autoGenerateId) setVerificationId(v4())
    const id = current.current
    if (!id) throw new Error('No verification ID available. Either set one manually or enable autoGenerateId.')
    return executeVerification({ ...request, id })
  }

  return {
    executeVerification,
    isVerified,
    verificationId,
    setVerificationId,
    executeVerificationWithId,
    isCurrentVerified: () => (verificationId ? isVerified({ id: verificationId }) : false),
    clearVerification: () => setVerificationId(undefined),
  }
}
