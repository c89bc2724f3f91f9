import { useApolloClient } from '@kuvo/data-access-graphql'
import type { MarketplaceState } from '@kuvo/shared-state'
import { useStore } from 'react-redux'
import { createCartFromGuest } from '../../data/cart'
import { useHandOver } from './useHandOver'

interface Source {
  /** Another phone's than this one. */
  webDeviceId?: string
  deactivateSource?: boolean
}

/** Puts what lies in the phone's cart into the client's. */
export function useCreateCartFromGuest({ webDeviceId, deactivateSource }: Source = {}) {
  const gqlClient = useApolloClient()
  const store = useStore<{ marketplace: MarketplaceState }>()
  return useHandOver((idempotencyKey) => {
    const { authOMSToken } = store.getState().marketplace.cart
    return createCartFromGuest({ gqlClient, authOMSToken, webDeviceId, deactivateSource, idempotencyKey })
  })
}
