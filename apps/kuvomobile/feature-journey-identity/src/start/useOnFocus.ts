import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent } from 'react'

/** Does something each time the screen comes into view. */
export function useOnFocus(effect: () => void) {
  const run = useEffectEvent(effect)
  useFocusEffect(useCallback(() => run(), []))
}
