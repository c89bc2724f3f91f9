import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'

/** Told at once, before the phone takes its picture of the app for the list of open ones. */
export function useWhenAppLeaves(onLeave: () => void) {
  const tell = useEffectEvent(onLeave)
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') tell()
    })
    return () => subscription.remove()
  }, [])
}
