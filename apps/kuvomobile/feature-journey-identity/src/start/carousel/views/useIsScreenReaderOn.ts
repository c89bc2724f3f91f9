import { useEffect, useState } from 'react'
import { AccessibilityInfo } from 'react-native'

export function useIsScreenReaderOn() {
  const [isOn, setIsOn] = useState(false)
  useEffect(() => {
    let isCurrent = true
    AccessibilityInfo.isScreenReaderEnabled().then((isEnabled) => isCurrent && setIsOn(isEnabled))
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn)
    return () => {
      isCurrent = false
      subscription.remove()
    }
  }, [])
  return isOn
}
