import { MAIN_ACTIONS } from '@kuvo/shared-state'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'

/** The app's tabs leave their place to what a page offers at its end. */
export function useTabsAway() {
  const dispatch = useDispatch()
  useFocusEffect(
    useCallback(() => {
      dispatch(MAIN_ACTIONS.tabBarVisibility(false))
      return () => void dispatch(MAIN_ACTIONS.tabBarVisibility(true))
    }, [dispatch]),
  )
}
