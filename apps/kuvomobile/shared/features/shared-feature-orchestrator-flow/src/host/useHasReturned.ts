import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useState } from 'react'

/** Whether the person has been on another screen since the step showed, such as their bank's, and has come back. */
export function useHasReturned() {
  const navigation = useKuvoNavigation()
  const [hasReturned, setHasReturned] = useState(false)
  useEffect(() => {
    let wasAway = false
    const stops = [
      navigation.addListener('blur', () => {
        wasAway = true
      }),
      navigation.addListener('focus', () => {
        if (wasAway) setHasReturned(true)
      }),
    ]
    return () => {
      for (const stop of stops) stop()
    }
  }, [navigation])
  return hasReturned
}
