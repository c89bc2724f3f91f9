import { IdentityVerificationHooks, SecurityVerificationMethod } from '@kuvo/feature-identity-verification'
import type { IdentityVerificationOriginCF } from '@kuvo/shared-state'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent, useRef } from 'react'

interface Check {
  origin: IdentityVerificationOriginCF
  /** Where the person comes back to: the journey's screen, and the one inside it. */
  returnTo: { stack: string; screen?: string }
  /** What they wanted to do. Somebody who gave the check up, or failed it, has to press again. */
  onPassed: () => void
}

/** Has the phone's holder prove that they are the account's owner, and then goes on with what they have pressed. */
export function useIdentityCheck({ origin, returnTo, onPassed }: Check) {
  const { executeVerificationWithId, isCurrentVerified } = IdentityVerificationHooks.useSecurityVerificationWithTimeout(
    SecurityVerificationMethod.HARD,
  )
  const isWanted = useRef(false)
  const hasPassed = isCurrentVerified()

  const goOn = useEffectEvent(() => {
    if (isWanted.current && hasPassed) onPassed()
    if (hasPassed) isWanted.current = false
  })
  // Back on the screen, and not while the check still tells them that it has passed.
  useFocusEffect(useCallback(() => goOn(), [hasPassed]))

  return () => {
    if (hasPassed) return onPassed()
    isWanted.current = true
    executeVerificationWithId({
      type: SecurityVerificationMethod.HARD,
      origin,
      abortedProcessScreenName: returnTo.stack,
      onSuccessScreenName: returnTo.screen,
    })
  }
}
