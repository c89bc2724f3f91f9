import { useEffect, useEffectEvent, useState } from 'react'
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

/** Whether somebody else may see the app, and not its person: in the list of open ones, or lying about. */
export function useIsAppAway() {
  const [isAway, setIsAway] = useState(false)
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => setIsAway(state !== 'active'))
    return () => subscription.remove()
  }, [])
  return isAway
}
