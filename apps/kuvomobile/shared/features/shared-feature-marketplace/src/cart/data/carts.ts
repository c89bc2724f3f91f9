/*
 * Sends the cart's mutations and queries and turns their answers into small plain objects. Each
 * function runs its request inside `reportedOr`, which reports whatever is thrown and gives a
 * fallback instead. Where `orNothing` follows a request, missing data ends in a default within the
 * function, of the same shape as that fallback except in `vtexLogin`. `someData` lets data through
 * that has an error beside it. Nothing is remembered between calls: client, ids and tokens come
 * from the caller.
 */
import { orNothing, request } from '@kuvo/data-access-graphql'
import type { AddItemToCartInputV2, AddProductCartInput } from '@kuvo/shared-bff-util-documents'
import { someData } from '../../requests/outcomes'
import { reportedOr } from '../../requests/reported'
import { sessionHeaders, tokenHeader, type WithClient } from '../../requests/types'
import {
  ADD_CHECKOUT_CART_ITEM_MUTATION,
  ADD_PRODUCT_TO_CLIENT_CART,
  ADD_PRODUCT_TO_GUEST_CART,
  CREATE_GUEST_CART,
  OMS_SESSION_PING,
  UPDATE_SHOPPING_CART,
  VTEX_LOGIN,
} from './mutations'
import { GET_CLIENT_CART, GET_GUEST_CART } from './queries'

// None of these fails towards its caller: whoever must know reads `success`, or an empty `cartId`.

type NoCart = { success: false; cartData: { totalItems: 0 } }
/**
 * One object serves all refusals, so callers mustn't change it. The literal `false` lets a check
 * of `success` narrow the type of `cartData`.
 */
const noCart: NoCart = { success: false, cartData: { totalItems: 0 } }

/**
 * Only a missing payload counts as no cart: `{ cartId: 'c', totalItems: 0 }` still gives `success:
 * true`.
 */
const cartOf = <Cart>(cartData: Cart | null | undefined) => (cartData ? { success: true as const, cartData } : noCart)

type NewItem = WithClient<{ input: AddItemToCartInputV2; idempotencyKey: string }>

/**
 * Has no `orNothing`, so an answer like 'Sold out' is thrown, reported and turned into `noCart`.
 * `useAddCheckoutCartItem` then looks into the cart itself, since `success: false` alone doesn't
 * prove that nothing was added.
 */
export const addCheckoutCartItem = ({ gqlClient, input, idempotencyKey }: NewItem) =>
  reportedOr(noCart, async () => {
    // Copies the two fields by name, so that nothing else on `input` reaches the server.
    const variables = { addItemToCartInputV2: { itemId: input.itemId, quantity: input.quantity } }
    const options = { variables, idempotencyKey, ...someData }
    const result = (await request(gqlClient, ADD_CHECKOUT_CART_ITEM_MUTATION, options)).addItemToCartV2
    // Without a cart nobody knows what lies in it.
    return cartOf(result?.cart && result)
  })

type Addition = WithClient<{ cartData: AddProductCartInput }>

export const addProductToClientCart = ({ gqlClient, cartData, authOMSToken }: Addition & { authOMSToken?: string }) =>
  reportedOr(
    noCart,
    async () => {
      const options = { variables: { input: cartData }, headers: tokenHeader(authOMSToken), ...someData }
      // Without data `cartOf` gives `noCart`, the same value as the fallback above, so callers
      // have one refusal to handle.
      const data = await request(gqlClient, ADD_PRODUCT_TO_CLIENT_CART, options).catch(orNothing)
      return cartOf(data?.addProductToClientCart)
    },
    { operation: 'addProductToClientCart', isPrinted: true },
  )

export const addProductToGuestCart = ({ gqlClient, cartData }: Addition) =>
  reportedOr(
    noCart,
    async () => {
      const data = await request(gqlClient, ADD_PRODUCT_TO_GUEST_CART, {
        variables: { input: cartData },
        ...someData,
      }).catch(orNothing)
      return cartOf(data?.addProductToGuestCart)
    },
    { operation: 'addProductToGuestCart', isPrinted: true },
  )

/**
 * A new cart holds 0 items too, so only `cartId` tells it from this one.
 */
const emptyCart = { totalItems: 0, cartId: '' }

export const createGuestCart = ({ gqlClient }: WithClient) =>
  reportedOr(
    emptyCart,
    async () => {
      const data = await request(gqlClient, CREATE_GUEST_CART, someData).catch(orNothing)
      const { totalItems, cartId } = data?.createGuestCart ?? emptyCart
      // Built from named fields, so that anything else in the answer, such as a `__typename`,
      // stays out of the result.
      return { totalItems, cartId }
    },
    { operation: 'createGuestCart', isPrinted: true },
  )

type CartItems = { sku: string; quantity: number }[]
/**
 * The declared type keeps the fallbacks in line with real items, which a bare `[]` wouldn't. It is
 * shared, so it mustn't be changed.
 */
const noItems: CartItems = []

/**
 * Sends no cart id: the token in the header is all that says whose cart is meant.
 */
export const getClientCart = ({ gqlClient, authOMSToken }: WithClient<{ authOMSToken?: string }>) =>
  reportedOr(
    { ...emptyCart, items: noItems },
    async () => {
      const options = { headers: tokenHeader(authOMSToken), ...someData }
      const data = await request(gqlClient, GET_CLIENT_CART, options).catch(orNothing)
      const { totalItems, cartId, items } = data?.getClientCart ?? { ...emptyCart, items: noItems }
      return { totalItems, cartId, items }
    },
    { operation: 'getClientCart', isPrinted: true },
  )

/**
 * A failed read looks like an empty cart, `{ totalItems: 0, items: [] }`, and there is no `cartId`
 * in the result to tell them apart.
 */
export const getGuestCart = ({ gqlClient, cartId }: WithClient<{ cartId: string }>) =>
  reportedOr(
    { totalItems: 0, items: noItems },
    async () => {
      const data = await request(gqlClient, GET_GUEST_CART, {
        variables: { getGuestCartInput: cartId },
        ...someData,
      }).catch(orNothing)
      const { totalItems, items } = data?.getGuestCart ?? { totalItems: 0, items: noItems }
      return { totalItems, items }
    },
    { operation: 'getGuestCart', isPrinted: true },
  )

type Ping = WithClient<{ authOMSToken?: string; omsSession?: string; omsAnonymous?: string }>

export const postOmsSessionPing = ({ gqlClient, authOMSToken, omsSession, omsAnonymous }: Ping) =>
  reportedOr(
    { success: false },
    async () => {
      const session = sessionHeaders({ sessionId: omsSession, anonymousId: omsAnonymous })
      // The two helpers use different header names, so neither overwrites the other.
      const headers = { ...tokenHeader(authOMSToken), ...session }
      const data = await request(gqlClient, OMS_SESSION_PING, { headers, ...someData }).catch(orNothing)
      // A missing payload or a `null` inside it counts as `false`.
      return { success: data?.omsSessionPing?.success ?? false }
    },
    { operation: 'omsSessionPing', isPrinted: true },
  )

/**
 * The token is required here, unlike in the other types: `useUpdateShoppingCart` sends nothing
 * without one.
 */
type Update = WithClient<{ cartId: string; authOMSToken: string }>

/**
 * Nobody waits for the result, so failures show only in the session monitor and the remote log;
 * without `isPrinted` the console stays quiet.
 */
export const updateShoppingCart = ({ gqlClient, cartId, authOMSToken }: Update) =>
  reportedOr(
    { success: false },
    async () => {
      const options = {
        variables: { updateShoppingCartInput: cartId },
        headers: tokenHeader(authOMSToken),
        ...someData,
      }
      const data = await request(gqlClient, UPDATE_SHOPPING_CART, options).catch(orNothing)
      return { success: data?.updateShoppingCart?.success ?? false }
    },
    { operation: 'updateShoppingCart' },
  )

/** The client's token for the shop. Both texts are empty where the answer holds only errors. */
export const vtexLogin = ({ gqlClient }: WithClient) =>
  reportedOr(
    undefined,
    async () => {
      const data = await request(gqlClient, VTEX_LOGIN, someData).catch(orNothing)
      // `?? {}` covers a missing payload. The defaults step in for fields that are `undefined`,
      // but not for `null`.
      const { authOmsToken = '', status = '' } = data?.vtexLogin ?? {}
      return { authOmsToken, status }
    },
    { operation: 'vtexLogin' },
  )
