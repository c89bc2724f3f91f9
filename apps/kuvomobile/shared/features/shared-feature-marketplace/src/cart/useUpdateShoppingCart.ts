import { useApolloClient } from '@kuvo/data-access-graphql'
import type { AuthState, MarketplaceState } from '@kuvo/shared-state'
import { useStore } from 'react-redux'
import { updateShoppingCart as sendUpdate } from './data/carts'

/** The shop needs a moment until its own copy of a cart can follow. */
export const UPDATE_CART_DELAY = 2000

/** Lets the shop's own copy of a client's cart follow, without anybody waiting for it. */
export function useUpdateShoppingCart() {
  const gqlClient = useApolloClient()
  const store = useStore<{ auth: AuthState; marketplace: MarketplaceState }>()
  const updateShoppingCart = async () => {
    const { auth, marketplace } = store.getState()
    const { cartId, authOMSToken } = marketplace.cart
    if (auth.isGuest || !cartId || !authOMSToken) return
    setTimeout(() => void sendUpdate({ gqlClient, cartId, authOMSToken }), UPDATE_CART_DELAY)
  }
  return { updateShoppingCart }
}
