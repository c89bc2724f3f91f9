import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'

/** Keeps people on a screen: no swipe back, and the back button does what `handler` does (nothing by default). */
export function useBackHandlerRemover(handler: () => boolean = () => true) {
  const navigation = useKuvoNavigation()
  const handleBack = useEffectEvent(handler)

  useFocusEffect(
    useCallback(() => {
      navigation.setOptions({ gestureEnabled: false })
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => handleBack())
      return () => subscription.remove()
    }, [navigation]),
  )
}
