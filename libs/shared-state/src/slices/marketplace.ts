export interface CartItem {
  sku: string
  quantity: number
}

export interface MarketplaceState {
  cart: {
    itemQuantity: number
    newItemImage?: string
    cartId?: string
    playAnimation: boolean
    pendingWebviewRefresh: boolean
    authOMSToken: string
    authCookie: string
    purchasedCartId?: string
    isValidEmail: boolean
    isActiveAccount: boolean
    items: CartItem[]
  }
  vtex: { sessionId?: string; anonymousId?: string }
}

export const marketplace: MarketplaceState = {
  cart: {
    itemQuantity: 0,
    newItemImage: undefined,
    cartId: undefined,
    playAnimation: false,
    pendingWebviewRefresh: false,
    authOMSToken: '',
    authCookie: '',
    purchasedCartId: undefined,
    isValidEmail: true,
    isActiveAccount: false,
    items: [],
  },
  vtex: { sessionId: undefined, anonymousId: undefined },
}
