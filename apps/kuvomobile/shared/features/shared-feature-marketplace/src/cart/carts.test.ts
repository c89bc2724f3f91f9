/*
 * Describes the requests of `data/carts` as a table that `checkRequests` goes through with the
 * fake server. A row holds the call, the operation with the variables and headers it sends, the
 * server's data, and what the caller gets from it. `refused` is what the caller gets in place of a
 * result, so it has to follow the fallbacks in `data/carts`. Each row sets `isPartialFine`, as
 * each of the requests spreads `someData`.
 */
import { checkRequests } from '@kuvo/open-shop'
import { fakeServer } from '@kuvo/util-fake-server'
import * as carts from './data/carts'

const server = fakeServer()
/**
 * Matches what `sessionHeaders` makes of the ids 's' and 'a'; `T` does the same for `tokenHeader`.
 */
const S = { 'x-client-oms-session': 's', 'x-client-oms-anonymous': 'a' }
const T = { 'x-oms-kuvo-token': 't' }
const authOMSToken = 't'
const cartData = { sku: '1', quantity: 1 }
const cart = {
  __typename: 'Cart',
  checkoutDetails: { countItems: 1, hasInsufficientStockItems: false },
  itemsBySeller: [],
}
/**
 * What `cartOf` gives without a cart; the three rows that add something share it.
 */
const noCart = { success: false, cartData: { totalItems: 0 } }

checkRequests(server, {
  addCheckoutCartItem: {
    log: '',
    // The idempotency key is an option of the request and no variable, and is expected as a
    // header. In the result, `cartData` wraps the whole payload, so the cart lies one level deeper
    // than in the next two rows.
    run: (gqlClient) =>
      carts.addCheckoutCartItem({ gqlClient, input: { itemId: '1', quantity: 2 }, idempotencyKey: 'k' }),
    operation: 'AddItemToCartV2',
    variables: { addItemToCartInputV2: { itemId: '1', quantity: 2 } },
    headers: { 'x-kuvo-idempotency-key': 'k' },
    data: { addItemToCartV2: { cart } },
    result: { success: true, cartData: { cart } },
    refused: noCart,
    isPartialFine: true,
  },
  addProductToClientCart: {
    // The token travels as a header only; the variables hold nothing but the product.
    run: (gqlClient) => carts.addProductToClientCart({ gqlClient, cartData, authOMSToken }),
    operation: 'AddProductToClientCart',
    variables: { input: cartData },
    headers: T,
    data: { addProductToClientCart: { cartId: 'c', totalItems: 1 } },
    result: { success: true, cartData: { cartId: 'c', totalItems: 1 } },
    refused: noCart,
    isPartialFine: true,
  },
  addProductToGuestCart: {
    // Has no `headers`, as a guest's addition passes no token.
    run: (gqlClient) => carts.addProductToGuestCart({ gqlClient, cartData }),
    operation: 'AddProductToGuestCart',
    variables: { input: cartData },
    data: { addProductToGuestCart: { cartId: 'c', totalItems: 1 } },
    result: { success: true, cartData: { cartId: 'c', totalItems: 1 } },
    refused: noCart,
    isPartialFine: true,
  },
  createGuestCart: {
    // There is no `success` here, and 0 items is also right for a new cart, so the `cartId` has to
    // tell a refusal from a result.
    run: (gqlClient) => carts.createGuestCart({ gqlClient }),
    operation: 'CreateGuestCart',
    data: { createGuestCart: { totalItems: 0, cartId: 'c' } },
    result: { totalItems: 0, cartId: 'c' },
    refused: { totalItems: 0, cartId: '' },
    isPartialFine: true,
  },
  getClientCart: {
    run: (gqlClient) => carts.getClientCart({ gqlClient, authOMSToken }),
    operation: 'GetClientCart',
    headers: T,
    data: { getClientCart: { totalItems: 1, cartId: 'c', items: [] } },
    result: { totalItems: 1, cartId: 'c', items: [] },
    refused: { totalItems: 0, cartId: '', items: [] },
    isPartialFine: true,
  },
  getGuestCart: {
    // The variable is the bare cart id and not an object. The result leaves the id out, as the
    // caller brought it.
    run: (gqlClient) => carts.getGuestCart({ gqlClient, cartId: 'c' }),
    operation: 'GetGuestCart',
    variables: { getGuestCartInput: 'c' },
    data: { getGuestCart: { totalItems: 1, items: [] } },
    result: { totalItems: 1, items: [] },
    refused: { totalItems: 0, items: [] },
    isPartialFine: true,
  },
  omsSessionPing: {
    // A `false` from the server comes back unchanged and looks the same as a refusal, so callers
    // can't tell the two apart.
    run: (gqlClient) => carts.postOmsSessionPing({ gqlClient, authOMSToken, omsSession: 's', omsAnonymous: 'a' }),
    operation: 'OmsSessionPing',
    headers: { ...T, ...S },
    data: { omsSessionPing: { success: false } },
    result: { success: false },
    refused: { success: false },
    isPartialFine: true,
  },
  updateShoppingCart: {
    run: (gqlClient) => carts.updateShoppingCart({ gqlClient, cartId: 'c', authOMSToken }),
    operation: 'UpdateShoppingCart',
    variables: { updateShoppingCartInput: 'c' },
    headers: T,
    data: { updateShoppingCart: { success: true } },
    result: { success: true },
    refused: { success: false },
    isPartialFine: true,
  },
  vtexLogin: {
    // The empty texts come from the defaults inside `vtexLogin`, not from its `reportedOr`
    // fallback, which is `undefined`.
    run: (gqlClient) => carts.vtexLogin({ gqlClient }),
    operation: 'VtexLogin',
    data: { vtexLogin: { authOmsToken: 't', status: 'SUCCESS' } },
    result: { authOmsToken: 't', status: 'SUCCESS' },
    refused: { authOmsToken: '', status: '' },
    isPartialFine: true,
  },
})
