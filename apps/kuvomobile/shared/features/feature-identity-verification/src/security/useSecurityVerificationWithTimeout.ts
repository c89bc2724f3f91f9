import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { SecurityVerificationMethod } from './SecurityVerificationMethod'
import type { SecurityVerificationRequest } from './SecurityVerificationRequest'
import { useSecurityVerification } from './useSecurityVerification'

export const DEFAULT_SECURITY_VERIFICATION_TIMEOUT = timeToMilliseconds(5, TIME_UNIT.minute)

interface Options {
  timeout?: number
  autoGenerateId?: boolean
  onTimeout?: (expiredId: string) => void
}

/**
 * Whoever has passed a security verification counts as verified for `timeout` from then on, however long the check took.
 * One that was given up is begun anew after the same time.
 */
export function useSecurityVerificationWithTimeout(
  method: SecurityVerificationMethod,
  { timeout = DEFAULT_SECURITY_VERIFICATION_TIMEOUT, autoGenerateId = true, onTimeout }: Options = {},
) {
  const { executeVerification, isVerified } = useSecurityVerification(method)
  const [verificationId, showVerificationId] = useState<string>()
  // Two requests in a row share the id, also before the next drawing.
  const current = useRef<{ id: string; since: number }>(undefined)

  function setVerificationId(id?: string) {
    current.current = id ? { id, since: Date.now() } : undefined
    showVerificationId(id)
  }

  const expire = useEffectEvent((id: string) => {
    setVerificationId(undefined)
    onTimeout?.(id)
  })
  const isCurrentVerified = () => (verificationId ? isVerified({ id: verificationId }) : false)
  const hasPassed = isCurrentVerified()
  useEffect(() => {
    if (!verificationId || !hasPassed) return
    const timer = setTimeout(() => expire(verificationId), timeout)
    return () => clearTimeout(timer)
  }, [verificationId, hasPassed, timeout])

  function executeVerificationWithId(request: Omit<SecurityVerificationRequest, 'id'>) {
    const isGivenUp = !hasPassed && current.current && Date.now() - current.current.since >= timeout
    if ((!current.current || isGivenUp) && autoGenerateId) setVerificationId(crypto.randomUUID())
    const id = current.current?.id
    if (!id) throw new Error('No verification ID available. Either set one manually or enable autoGenerateId.')
    return executeVerification({ ...request, id })
  }

  return {
    executeVerification,
    isVerified,
    verificationId,
    setVerificationId,
    executeVerificationWithId,
    isCurrentVerified,
    clearVerification: () => setVerificationId(undefined),
  }
}
