import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'

/** Favourites may have changed on another screen. */
export const useReloadOnFocus = (isOn: boolean, refetch: () => Promise<unknown>) =>
  useFocusEffect(
    useCallback(() => {
      if (isOn) void refetch()
    }, [isOn, refetch]),
  )
