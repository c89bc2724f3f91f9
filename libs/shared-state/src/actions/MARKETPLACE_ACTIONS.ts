import type { CartItem, MarketplaceState } from '../slices/marketplace'

type Cart = MarketplaceState['cart']

export const MARKETPLACE_ACTIONS = {
  setCartItemQuantity: (quantity: number) => ({ type: 'marketplace/setCartItemQuantity', payload: { quantity } }),
  addCartItem: (sku: string, quantity: number, newItemImage: Cart['newItemImage']) => ({
    type: 'marketplace/addCartItem',
    payload: { sku, quantity, newItemImage },
  }),
  setCartAnimationEnabled: (playAnimation: Cart['playAnimation']) => ({
    type: 'marketplace/setCartAnimationEnabled',
    payload: { playAnimation },
  }),
  removeCartItem: (sku: string) => ({ type: 'marketplace/removeCartItem', payload: { sku } }),
  setCartItems: (items: CartItem[]) => ({ type: 'marketplace/setCartItems', payload: { items } }),
  setCartId: (cartId: Cart['cartId']) => ({ type: 'marketplace/setCartId', payload: { cartId } }),
  setPendingWebviewRefresh: (pendingWebviewRefresh: Cart['pendingWebviewRefresh']) => ({
    type: 'marketplace/setPendingWebviewRefresh',
    payload: { pendingWebviewRefresh },
  }),
  setAuthOMSToken: (authOMSToken: Cart['authOMSToken']) => ({
    type: 'marketplace/setAuthOMSToken',
    payload: { authOMSToken },
  }),
  setAuthCookie: (authCookie: Cart['authCookie']) => ({ type: 'marketplace/setAuthCookie', payload: { authCookie } }),
  setPurchasedCartId: (purchasedCartId: Cart['purchasedCartId']) => ({
    type: 'marketplace/setPurchasedCartId',
    payload: { purchasedCartId },
  }),
  setIsValidEmail: (isValidEmail: Cart['isValidEmail']) => ({
    type: 'marketplace/setIsValidEmail',
    payload: { isValidEmail },
  }),
  setIsActiveAccount: (isActiveAccount: Cart['isActiveAccount']) => ({
    type: 'marketplace/setIsActiveAccount',
    payload: { isActiveAccount },
  }),
  resetStore: () => ({ type: 'marketplace/resetStore', payload: {} }),
  setSessionId: (sessionId: MarketplaceState['vtex']['sessionId']) => ({
    type: 'marketplace/setSessionId',
    payload: { sessionId },
  }),
  setAnonymousId: (anonymousId: MarketplaceState['vtex']['anonymousId']) => ({
    type: 'marketplace/setAnonymousId',
    payload: { anonymousId },
  }),
  errorFetchingAccount: () => ({ type: 'marketplace/errorFetchingAccount', payload: {} }),
  errorUpdatingAccount: () => ({ type: 'marketplace/errorUpdatingAccount', payload: {} }),
  invalidEmail: () => ({ type: 'marketplace/invalidEmail', payload: {} }),
}
