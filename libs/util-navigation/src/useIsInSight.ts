import { useEffect, useRef } from 'react'
import { useKuvoNavigation } from './useKuvoNavigation'

/** Asked when an answer comes late: whether the person is still on the screen that wanted it. */
export function useIsInSight() {
  const navigation = useKuvoNavigation()
  const isOpen = useRef(true)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])
  return () => isOpen.current && navigation.isFocused()
}
