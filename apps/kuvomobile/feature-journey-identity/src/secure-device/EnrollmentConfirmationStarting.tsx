/*
 * Decides what somebody sees after the verification: a loader, the confirmation or the offer to
 * check again. The verification's result comes from the store, the enrolment from a repeated
 * question to the backend.
 */
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { IdentityVerificationResult, type SharedState } from '@kuvo/shared-state'
import { useGoHome } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent } from 'react'
import { useSelector } from 'react-redux'
import { EnrollmentConfirmation } from './EnrollmentConfirmation'
import { EnrollmentLoading } from './EnrollmentLoading'
import { EnrollmentPending } from './EnrollmentPending'
import { useIsDeviceEnrolledWithRetry } from './useIsDeviceEnrolledWithRetry'
import { useLeaveEnrollment } from './useLeaveEnrollment'

const { ABANDONED, REJECTED } = IdentityVerificationResult

/** Where somebody lands after the identity verification: is the phone their secure device now? */
export function EnrollmentConfirmationStarting() {
  const result = useSelector((state: SharedState) => state.identityVerification.result)
  const { isSecureDeviceEnrolled, isPolling, checkAgain } = useIsDeviceEnrolledWithRetry()
  const goHome = useGoHome()
  // True marks the back press as handled; otherwise the default would run too.
  useBackHandlerRemover(() => {
    goHome()
    return true
  })

  // Whoever gave the verification up has said what they want.
  const isGivenUp = result === ABANDONED || result === REJECTED
  // The effect event calls the newest leave function without being a dependency, so a new function
  // at each render doesn't make the effect leave again.
  const leave = useEffectEvent(useLeaveEnrollment())
  useEffect(() => {
    if (isGivenUp) leave()
  }, [isGivenUp])

  // Giving up comes before the check's outcome, so no other screen flashes by on the way out.
  if (isPolling || isGivenUp) return <EnrollmentLoading />
  if (isSecureDeviceEnrolled) return <EnrollmentConfirmation />
  return <EnrollmentPending onCheckAgain={checkAgain} onLeave={goHome} />
}
