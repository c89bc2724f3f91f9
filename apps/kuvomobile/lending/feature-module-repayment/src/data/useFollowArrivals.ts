import { useServerDecision } from '@kuvo/shared-hooks'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent } from 'react'
import { useArrivals } from './arrivals'
import { useFindInBooks } from './useFindInBooks'

/** Looks whether the debt shows by now what has arrived, for a minute at each visit: no question keeps a session awake. */
export function useFollowArrivals() {
  const arrivals = useArrivals()
  const findInBooks = useFindInBooks()
  const { askAgain } = useServerDecision({
    ask: () => Promise.all(arrivals.map(({ reference }) => findInBooks(reference))),
    isDecided: () => false,
    everyMs: 5000,
    enabled: arrivals.length > 0,
  })
  const begin = useEffectEvent(askAgain)
  useFocusEffect(useCallback(() => begin(), []))
}
