import { useOpenIntentions } from '@kuvo/data-access-graphql'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useReducer } from 'react'

/** What is open, also for a screen that was covered while it changed: such a one doesn't draw until somebody returns. */
export function useOpenHere<Note>(purpose: string) {
  const [, lookAgain] = useReducer((visits: number) => visits + 1, 0)
  useFocusEffect(useCallback(() => lookAgain(), []))
  return useOpenIntentions<Note>(purpose)
}
