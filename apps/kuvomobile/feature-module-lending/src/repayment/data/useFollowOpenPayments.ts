import { useServerDecision } from '@kuvo/shared-hooks'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent } from 'react'
import { useArrivals } from './arrivals'
import { useOpenPayments } from './openPayments'
import { useFindInBooks } from './useFindInBooks'
import { usePaymentOutcome } from './usePaymentOutcome'

const PATIENCE_MS = 5 * 60_000

/** Whoever stays where their debt stands learns there, too, how their payments end. */
export function useFollowOpenPayments() {
  const payments = useOpenPayments()
  const arrivals = useArrivals()
  const tellOutcome = usePaymentOutcome()
  const findInBooks = useFindInBooks()
  const { askAgain } = useServerDecision({
    ask: () => Promise.all([...payments.map(tellOutcome), ...arrivals.map(({ reference }) => findInBooks(reference))]),
    isDecided: () => false,
    everyMs: 5000,
    // Each question keeps a secure session open: a phone that lies on the table has to come to an end.
    forMs: PATIENCE_MS,
    enabled: payments.length + arrivals.length > 0,
  })
  const begin = useEffectEvent(askAgain)
  useFocusEffect(useCallback(() => begin(), []))
}
