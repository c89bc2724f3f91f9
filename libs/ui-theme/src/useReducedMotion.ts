import { useEffect, useState } from 'react'
import { AccessibilityInfo } from 'react-native'
import { useReducedMotion as useReducedMotionAtStart } from 'react-native-reanimated'

/** Whether the person asked the system for less motion; follows a change of the setting. */
export function useReducedMotion() {
  const [isReduced, setIsReduced] = useState(useReducedMotionAtStart())
  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setIsReduced)
    return () => subscription.remove()
  }, [])
  return isReduced
}
