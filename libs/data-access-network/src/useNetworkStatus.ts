import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'
import { useEffect, useEffectEvent } from 'react'

export type NetworkReport = { isConnected: boolean; shouldShowNetworkError: boolean }
export type NetworkStatusOptions = {
  debounceMs?: number
  networkErrorDelayMs?: number
  onError?: (error: unknown) => void
}

/** Reports a connection soon after it has settled, but its loss only when it lasts: a lift must not flash an error. */
export function useNetworkStatus(
  onReport: (report: NetworkReport) => void,
  { debounceMs = 300, networkErrorDelayMs = 5000, onError }: NetworkStatusOptions = {},
) {
  // Callers pass new functions with every render, which must not start the wait again.
  const report = useEffectEvent(onReport)
  const fail = useEffectEvent((error: unknown) => onError?.(error))

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined

    const handleChange = ({ isConnected, isInternetReachable }: NetInfoState) => {
      clearTimeout(timer)
      const isOnline = isConnected === true && isInternetReachable !== false
      timer = setTimeout(() => {
        if (isOnline) return report({ isConnected: true, shouldShowNetworkError: false })
        timer = setTimeout(() => report({ isConnected: false, shouldShowNetworkError: true }), networkErrorDelayMs)
      }, debounceMs)
    }

    const unsubscribe = NetInfo.addEventListener((state) => {
      try {
        handleChange(state)
      } catch (error) {
        fail(error)
      }
    })
    return () => {
      clearTimeout(timer)
      unsubscribe()
    }
  }, [debounceMs, networkErrorDelayMs])
}
