import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useRepayment } from './RepaymentContext'

/**
 * Whether there is an amount of this visit to pay. What somebody leaves behind changes nothing here while they go; who
 * comes back after another payment chooses anew.
 */
export function useHasChosenAmount() {
  const { amount, amountType, bnplTransaction } = useRepayment()
  const isChosen = amount > 0 && Boolean(amountType || bnplTransaction)
  const [hasChosen, setHasChosen] = useState(isChosen)
  if (useIsFocused() && isChosen !== hasChosen) setHasChosen(isChosen)
  return hasChosen
}
