import { useEffect, useRef } from 'react'
import { AppState } from 'react-native'

/** Calls back when the app returns to the foreground. */
export function useAppStateRefetch(refetch: () => unknown) {
  const last = useRef(AppState.currentState)
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (next) => {
      if (/inactive|background/.test(String(last.current)) && next === 'active') refetch()
      last.current = next
    })
    return () => subscription.remove()
  }, [refetch])
}
