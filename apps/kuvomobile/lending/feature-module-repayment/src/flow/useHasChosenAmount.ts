import { useReloadOnReturn } from '@kuvo/shared-feature-lending'
import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useStillOwed } from './useStillOwed'

/**
 * Whether there is an amount of this visit to pay, and still owed. What somebody leaves behind changes nothing here while
 * they go; who comes back after another payment, or whose debt got smaller meanwhile, chooses anew.
 */
export function useHasChosenAmount() {
  const { isStillOwed, askWhetherOwed } = useStillOwed()
  const [hasChosen, setHasChosen] = useState(isStillOwed)
  // Who can't be asked now is asked again before anything is paid.
  useReloadOnReturn(() => askWhetherOwed().catch(() => {}))
  if (useIsFocused() && isStillOwed !== hasChosen) setHasChosen(isStillOwed)
  return hasChosen
}
