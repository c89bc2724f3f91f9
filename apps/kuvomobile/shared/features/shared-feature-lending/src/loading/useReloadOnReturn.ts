import { useKuvoNavigation } from '@kuvo/util-navigation'
import { focusManager } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { useCreditLoad } from './useCreditLoad'

/**
 * Reads the credit anew whenever somebody comes to this screen, from another one or back to the app: meanwhile it may
 * have been paid or spent, also from another phone. A screen about something else says how that is read.
 */
export function useReloadOnReturn(read?: () => unknown) {
  const navigation = useKuvoNavigation()
  const { reload } = useCreditLoad()
  const refresh = useEffectEvent(() => void (read ?? reload)())
  useEffect(() => {
    const stops = [
      navigation.addListener('focus', () => refresh()),
      focusManager.subscribe((isBack) => {
        if (isBack && navigation.isFocused()) refresh()
      }),
    ]
    return () => {
      for (const stop of stops) stop()
    }
  }, [navigation])
}
