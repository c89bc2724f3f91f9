import { useState } from 'react'
import { useRepayment } from './RepaymentContext'

/** Whether somebody came here with an amount of this visit. What they leave behind later changes nothing here. */
export function useHasChosenAmount() {
  const { amount, amountType, bnplTransaction } = useRepayment()
  const [hasChosen] = useState(amount > 0 && Boolean(amountType || bnplTransaction))
  return hasChosen
}
