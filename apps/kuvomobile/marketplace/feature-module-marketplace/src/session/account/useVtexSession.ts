import { MARKETPLACE_ACTIONS, type MarketplaceState } from '@kuvo/shared-state'
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

/** By these ids the shop knows the searches and products of one visit as such. */
export function useVtexSession() {
  const dispatch = useDispatch()
  const session = useSelector(({ marketplace }: { marketplace: MarketplaceState }) => marketplace.vtex)
  const isKnown = Boolean(session.sessionId && session.anonymousId)
  useEffect(() => {
    if (isKnown) return
    dispatch(MARKETPLACE_ACTIONS.setSessionId(crypto.randomUUID()))
    dispatch(MARKETPLACE_ACTIONS.setAnonymousId(crypto.randomUUID()))
  }, [isKnown, dispatch])
  return session
}
