import { useEffect, useEffectEvent } from 'react'
import { useAccountCreationContext } from '../journey/AccountCreationContext'

/** For screens on which the journey waits for the person, or ends. */
export function useStopPolling() {
  const { setIsPollingActive } = useAccountCreationContext()
  const stop = useEffectEvent(() => setIsPollingActive(false))
  useEffect(() => stop(), [])
}
