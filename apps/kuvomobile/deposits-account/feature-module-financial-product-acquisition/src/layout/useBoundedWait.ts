import { useEffect, useEffectEvent } from 'react'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'

/** A step waits for the next one, but not for ever. Tells whether it has given up. */
export function useBoundedWait(patienceMs: number) {
  const { giveUpWaiting, hasFailed, isLoading, pollingEnabled } = useDepositsAccountNavigationContext()
  const giveUp = useEffectEvent(giveUpWaiting)
  useEffect(() => {
    if (!pollingEnabled) return
    const timer = setTimeout(giveUp, patienceMs)
    return () => clearTimeout(timer)
  }, [pollingEnabled, patienceMs])
  return hasFailed && !isLoading
}
