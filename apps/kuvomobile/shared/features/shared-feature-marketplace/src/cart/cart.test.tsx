/*
 * Runs the hooks that add to the cart, and the delayed update of the shop's copy, against a fake
 * GraphQL server. `openShop` gives a test its store, query client and wrapper. An answer set for
 * an operation serves repeated requests until another one replaces it, so the order of the
 * `server.graphql` lines is part of each scenario. Answers from `server.hold` wait for their
 * `release`, which lets a test look at the time in between.
 */
import { clearGqlCommonHeaders } from '@kuvo/data-access-graphql'
import { authActions } from '@kuvo/feature-module-auth'
import { openShop } from '@kuvo/open-shop'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { type AuthState, initialStates } from '@kuvo/shared-state'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { useAddProductToCart } from './useAddProductToCart'
import { UPDATE_CART_DELAY, useUpdateShoppingCart } from './useUpdateShoppingCart'

const server = fakeServer()
const authOf = (changes: Partial<AuthState>) => ({ auth: { ...initialStates.auth, ...changes } })
// Stands here and not only in the test, so that real timers return even after a test that failed
// halfway.
afterEach(() => {
  jest.useRealTimers()
  clearGqlCommonHeaders()
})

test('whoever adds a product hears whether it is there, and an older summary doesn’t outlive it', async () => {
  const { store, queryClient, wrapper } = openShop()
  const queryKey = checkoutCacheKeys.cartSummary.all()
  let isCancelled = false
  // Never resolves and settles only through its abort signal, so `isCancelled` proves that adding
  // a product cancelled it.
  const summary = ({ signal }: { signal: AbortSignal }) =>
    new Promise((_, reject) => {
      signal.addEventListener('abort', () => {
        isCancelled = true
        reject(new Error('aborted'))
      })
    })
  // Takes the rejection that the cancelling causes, which nobody else would handle.
  queryClient.fetchQuery({ queryKey, queryFn: summary }).catch(() => {})
  const { result } = await renderHook(useAddProductToCart, { wrapper })
  const add = () => act(() => result.current.addProductToCart({ itemId: '1', quantity: 1 }))

  // Without arguments the cart exists but is empty, which `findInCart` reads as 'refused'. A
  // missing cart would make it 'unknown'.
  const inCart = (...items: { itemId: string; quantity: number }[]) =>
    server.graphql('GetInitialCartInfo', {
      getInitialCartInfo: { cart: { checkoutDetails: { countItems: items.length }, itemsBySeller: [{ items }] } },
    })
  inCart()
  server.graphql('AddItemToCartV2', { errors: [{ message: 'Sold out' }], data: null })
  expect(await add()).toBe('refused')
  // The summary is cancelled even after a refusal: the mutation itself succeeds with the outcome
  // 'refused', so its `onSuccess` runs. The webview flag waits for 'added'.
  expect([isCancelled, store.getState().marketplace.cart.pendingWebviewRefresh]).toEqual([true, false])

  const cart = { checkoutDetails: { countItems: 1, hasInsufficientStockItems: false }, itemsBySeller: [] }
  server.graphql('AddItemToCartV2', { addItemToCartV2: { cart } })
  expect(await add()).toBe('added')
  expect(store.getState().marketplace.cart).toMatchObject({ pendingWebviewRefresh: true, itemQuantity: 1 })

  // Without a cart in the answer, the cart itself knows.
  server.graphql('AddItemToCartV2', { addItemToCartV2: { cart: null } })
  // The empty cart set further up still answers the look into the cart, so the quantity is 0.
  expect(await add()).toBe('refused')
  inCart({ itemId: '1', quantity: 1 })
  expect(await add()).toBe('added')
  // The same answers now mean the opposite. The press before found 1 where the hook knew of 0,
  // which is more, so 'added'. That look left the hook with 1, and 1 against 1 is no increase.
  expect(await add()).toBe('refused')
  server.graphql('AddItemToCartV2', server.drop)
  server.graphql('GetInitialCartInfo', server.drop)
  expect(await add()).toBe('unknown')
})

test('a press isn’t over before it is known whether the product is in the cart', async () => {
  // The add is dropped, so `findInCart` has to look, and this held answer keeps it waiting.
  const look = server.hold({ getInitialCartInfo: { cart: { itemsBySeller: [] } } })
  server.graphql('GetInitialCartInfo', look)
  server.graphql('AddItemToCartV2', server.drop)
  const { result } = await renderHook(useAddProductToCart, { wrapper: openShop().wrapper })
  await act(async () => {
    // Not awaited, because the promise settles only after `look.release` further down.
    void result.current.addProductToCart({ itemId: '1', quantity: 1 })
    await server.settled()
  })
  expect(server.requests.at(-1)?.operationName).toBe('GetInitialCartInfo')
  // Still pending although the add itself has ended, because `findInCart` runs inside the
  // mutation.
  expect(result.current.isPending).toBe(true)
  await act(look.release)
  await waitFor(() => expect(result.current.isPending).toBe(false))
})

test('whoever takes over the phone hears nothing of what the one before put into the cart', async () => {
  const cart = { checkoutDetails: { countItems: 1, hasInsufficientStockItems: false }, itemsBySeller: [] }
  const answer = server.hold({ addItemToCartV2: { cart } })
  server.graphql('AddItemToCartV2', answer)
  const { store, wrapper } = openShop(authOf({ id: 'ana' }))
  const { result } = await renderHook(useAddProductToCart, { wrapper })
  // Differs from `undefined`, so the last check also proves that the promise has settled.
  let outcome: unknown = 'none'
  await act(async () => {
    void result.current.addProductToCart({ itemId: '1', quantity: 1 }).then((told) => {
      outcome = told
    })
  })
  // The id changes between request and answer. `addProductToCart` compares the id it read at the
  // start with the one it finds now, and returns before it dispatches anything.
  await act(async () => void store.dispatch(authActions.setUserData({ id: 'eva' })))
  await act(answer.release)
  expect([outcome, store.getState().marketplace.cart.itemQuantity]).toEqual([undefined, 0])
})

// The last value is the number of requests expected: a guest's update returns before it sets its
// timeout.
test.each([
  ['client', {}, 1],
  ['guest', { isGuest: true }, 0],
])('the shop’s copy of a %s’s cart follows later', async (_, auth, expected) => {
  server.graphql('UpdateShoppingCart', { updateShoppingCart: { success: true } })
  const { marketplace } = initialStates
  // Both values must be filled, or the update would stop for a client too.
  const cart = { ...marketplace.cart, cartId: 'c', authOMSToken: 't' }
  const { wrapper } = openShop({ ...authOf(auth), marketplace: { ...marketplace, cart } })
  const { result } = await renderHook(useUpdateShoppingCart, { wrapper })
  // Faked before the update sets its timeout, so that the 2000 ms can be skipped.
  jest.useFakeTimers()
  await act(() => result.current.updateShoppingCart())
  jest.advanceTimersByTime(UPDATE_CART_DELAY)
  jest.useRealTimers()
  await act(() => server.settled())
  expect(server.requests).toHaveLength(expected)
})
