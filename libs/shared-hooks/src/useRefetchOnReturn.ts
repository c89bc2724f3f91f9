import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent, useRef } from 'react'

/** Reads anew whatever somebody comes back to. The first visit reads by itself; until then the old stays in sight. */
export function useRefetchOnReturn(refetch: () => unknown) {
  const hasVisited = useRef(false)
  const readAgain = useEffectEvent(() => void refetch())
  useFocusEffect(
    useCallback(() => {
      if (hasVisited.current) readAgain()
      hasVisited.current = true
    }, []),
  )
}
