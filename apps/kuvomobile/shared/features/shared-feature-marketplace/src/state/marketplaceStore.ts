import { type CartItem, initialStates, type MarketplaceState } from '@kuvo/shared-state'
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

type Cart = MarketplaceState['cart']
/** A payload holds its values under their own names. */
type Of<State, Name extends keyof State> = PayloadAction<Pick<State, Name>>

const marketplace = createSlice({
  name: 'marketplace',
  initialState: initialStates.marketplace,
  reducers: {
    /** The ids of the shop's session stay. */
    resetStore(state, _: PayloadAction<object>) {
      state.cart = initialStates.marketplace.cart
    },
    setCartItemQuantity({ cart }, { payload }: PayloadAction<{ quantity: number }>) {
      cart.itemQuantity = payload.quantity
      // A count that the server tells is no product that somebody just added.
      cart.playAnimation = false
    },
    addCartItem({ cart }, { payload }: PayloadAction<CartItem & Pick<Cart, 'newItemImage'>>) {
      const { sku, quantity, newItemImage } = payload
      cart.itemQuantity += quantity
      cart.newItemImage = newItemImage
      cart.playAnimation = Boolean(newItemImage)
      cart.pendingWebviewRefresh = true
      const known = cart.items.find((item) => item.sku === sku)
      if (known) known.quantity += quantity
      else cart.items.push({ sku, quantity })
    },
    removeCartItem({ cart }, { payload }: PayloadAction<{ sku: string }>) {
      cart.items = cart.items.filter(({ sku }) => sku !== payload.sku)
    },
    setCartAnimationEnabled({ cart }, { payload }: Of<Cart, 'playAnimation'>) {
      cart.playAnimation = payload.playAnimation
    },
    setCartItems({ cart }, { payload }: Of<Cart, 'items'>) {
      cart.items = payload.items
    },
    setCartId({ cart }, { payload }: Of<Cart, 'cartId'>) {
      cart.cartId = payload.cartId
    },
    setPendingWebviewRefresh({ cart }, { payload }: Of<Cart, 'pendingWebviewRefresh'>) {
      cart.pendingWebviewRefresh = payload.pendingWebviewRefresh
    },
    setAuthOMSToken({ cart }, { payload }: Of<Cart, 'authOMSToken'>) {
      cart.authOMSToken = payload.authOMSToken
    },
    setAuthCookie({ cart }, { payload }: Of<Cart, 'authCookie'>) {
      cart.authCookie = payload.authCookie
    },
    setPurchasedCartId({ cart }, { payload }: Of<Cart, 'purchasedCartId'>) {
      cart.purchasedCartId = payload.purchasedCartId
    },
    setIsValidEmail({ cart }, { payload }: Of<Cart, 'isValidEmail'>) {
      cart.isValidEmail = payload.isValidEmail
    },
    setIsActiveAccount({ cart }, { payload }: Of<Cart, 'isActiveAccount'>) {
      cart.isActiveAccount = payload.isActiveAccount
    },
    setSessionId({ vtex }, { payload }: Of<MarketplaceState['vtex'], 'sessionId'>) {
      vtex.sessionId = payload.sessionId
    },
    setAnonymousId({ vtex }, { payload }: Of<MarketplaceState['vtex'], 'anonymousId'>) {
      vtex.anonymousId = payload.anonymousId
    },
  },
})

export const marketplaceStore = marketplace.reducer
export const marketplaceActions = marketplace.actions

export const cartSelector = (state: { marketplace: MarketplaceState }) => state.marketplace.cart
