import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'

/** The phone's own button for going back does what `goBack` does first; `false` leaves it to the screens. */
export function useSystemBack(goBack: () => boolean) {
  const handleBack = useEffectEvent(goBack)
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => handleBack())
      return () => subscription.remove()
    }, []),
  )
}
