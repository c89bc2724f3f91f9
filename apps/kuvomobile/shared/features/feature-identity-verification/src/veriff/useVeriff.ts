import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { identityVerificationCacheKeys } from '@kuvo/shared-query-cache-keys'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { FeatureIdentityVerificationRoutes } from '@kuvo/util-navigation'
import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useState } from 'react'
import { useOpenJourneyScreen } from '../process/useOpenJourneyScreen'
import { useIdentityVerificationContext } from '../state/IdentityVerificationContext'
import { useGetVeriffSessionUrl } from './useGetVeriffSessionUrl'
import { useTriggerIdentityVerificationFallback } from './useTriggerIdentityVerificationFallback'

/** The vendor’s session has to open within the first, and to end within the second. */
const OPENING_MS = timeToMilliseconds(2, TIME_UNIT.minute)
const SESSION_MS = timeToMilliseconds(60, TIME_UNIT.minute)

/** How a session ends: with all photos, given up by the person, or by itself. The vendor’s last page is called so. */
const outcomes = ['done', 'cancelled', 'broken'] as const
type Outcome = (typeof outcomes)[number]

const outcomeAt = (address: string) =>
  outcomes.find((outcome) => new URL(address).pathname.endsWith(`/ended/${outcome}`))

/** Runs the outside vendor’s session of the running verification. What breaks leads to our own photos. */
export function useVeriff() {
  const queryClient = useQueryClient()
  const openScreen = useOpenJourneyScreen()
  const verification = useIdentityVerificationContext()
  const { identityVerificationId, sourceEntity, veriffSdkCancelled, setVeriffSdkCancelled } = verification
  const [isOpen, setIsOpen] = useState(false)
  const [isDone, setIsDone] = useState(false)
  const fallback = useTriggerIdentityVerificationFallback(sourceEntity)
  // While it is open nothing may change its address.
  const session = useGetVeriffSessionUrl(
    sourceEntity,
    identityVerificationId,
    veriffSdkCancelled || isOpen || isDone || !fallback.isIdle,
  )

  /** An address belongs to one session. */
  const forgetAddress = () =>
    queryClient.removeQueries({
      queryKey: identityVerificationCacheKeys.veriffSessionUrl.details(identityVerificationId),
    })

  function fallBack(reason: string) {
    setIsOpen(false)
    fallback.mutate(
      { identityVerificationId, fallbackType: 'VERIFF_SESSION', reason },
      {
        onSuccess: () => openScreen(FeatureIdentityVerificationRoutes.FEATURE_MODULE_IDENTITY_IDV_LOADING_FALLBACK),
        onError: (error) => AppSessionMonitor.captureException(error),
      },
    )
  }

  function end(outcome: Outcome) {
    forgetAddress()
    setIsOpen(false)
    if (outcome === 'broken') return fallBack('session_failed')
    if (outcome === 'cancelled') return setVeriffSdkCancelled(true)
    setIsDone(true)
    verification.noteVendorSession()
    verification.startIdentityVerificationPolling()
  }

  const giveUp = useEffectEvent(fallBack)
  const hasNoAddress = session.isError
  useEffect(() => {
    if (hasNoAddress) giveUp('session_unavailable')
  }, [hasNoAddress])

  const isRunning = !veriffSdkCancelled && !isDone && fallback.isIdle
  useEffect(() => {
    if (!isRunning) return
    const timer = setTimeout(
      () => giveUp(isOpen ? 'session_expired' : 'session_not_opened'),
      isOpen ? SESSION_MS : OPENING_MS,
    )
    return () => clearTimeout(timer)
  }, [isRunning, isOpen])

  const forget = useEffectEvent(forgetAddress)
  useEffect(() => () => forget(), [])

  return {
    sessionUrl: isRunning ? session.data?.sessionUrl : undefined,
    isCancelled: veriffSdkCancelled,
    hasFailed: fallback.isError,
    /** Hears where the vendor’s pages lead. */
    onArrive(address: string) {
      const outcome = outcomeAt(address)
      if (outcome) end(outcome)
      else setIsOpen(true)
    },
    cancel: () => end('cancelled'),
    /** After a cancelled session another one begins; after a failed change to our own photos that is tried again. */
    tryAgain: () => (fallback.isError ? fallBack('session_failed') : setVeriffSdkCancelled(false)),
  }
}
