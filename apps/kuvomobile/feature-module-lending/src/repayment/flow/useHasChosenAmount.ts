import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useAppSelector } from '../../state/store'
import { useRepayment } from './RepaymentContext'

/**
 * Whether there is an amount of this visit to pay, and still owed. What somebody leaves behind changes nothing here while
 * they go; who comes back after another payment, or whose debt got smaller meanwhile, chooses anew.
 */
export function useHasChosenAmount() {
  const { amount, amountType, bnplTransaction } = useRepayment()
  const { fullPayment } = useAppSelector(({ lending }) => lending.financialStatus)
  const isChosen = amount > 0 && Boolean(bnplTransaction || (amountType && amount <= fullPayment))
  const [hasChosen, setHasChosen] = useState(isChosen)
  if (useIsFocused() && isChosen !== hasChosen) setHasChosen(isChosen)
  return hasChosen
}
