import { noteFirstScreen } from '@kuvo/utils'
import { hide } from 'expo-splash-screen'
import { useEffect } from 'react'

/** Takes the launch screen away once the calling screen is drawn. */
export function useHideSplashScreen() {
  useEffect(() => {
    hide()
    noteFirstScreen()
  }, [])
}
