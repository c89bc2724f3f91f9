import { useDepositsAccount } from '@kuvo/shared-state'
import { useEffect, useEffectEvent } from 'react'
import { useOpenCards } from './useOpenCards'

/** A link brings no card along: then somebody chooses one. */
export function useNeedsCard() {
  const { cardId } = useDepositsAccount()
  const openCards = useEffectEvent(useOpenCards())
  useEffect(() => {
    if (cardId) return
    // A stack that is just coming up would put its first state over a step that is taken at once.
    const timer = setTimeout(openCards)
    return () => clearTimeout(timer)
  }, [cardId])
}
