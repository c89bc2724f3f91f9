/*
 * Runs the marketplace hooks against a fake server and checks what they return, what reaches the
 * store and how many requests were made. openShop supplies the wrapper, store and query client,
 * and a test may pass it the state to start from. Where order matters, an answer is held,
 * something else happens meanwhile, and then the answer is released. Server answers can be
 * replaced halfway through a test, so the lines within one have to stay in order.
 */
import { clearGqlCommonHeaders, setGqlCommonHeader } from '@kuvo/data-access-graphql'
import { authActions } from '@kuvo/feature-module-auth'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { type AuthState, initialStates } from '@kuvo/shared-state'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { openShop } from '../testing/shop'
import { CHECK_NEW_EMAIL_STATUS_DELAY, useAccountEmailValidation } from './account/useAccountEmailValidation'
import { useJwtDecoder } from './account/useJwtDecoder'
import { useAddProductToCart } from './cart/useAddProductToCart'
import { UPDATE_CART_DELAY, useUpdateShoppingCart } from './cart/useUpdateShoppingCart'
import { useMarketplaceHome } from './home/useMarketplaceHome'
import { useFetchChallenges } from './queries/benefits'
import { useFetchIncentives } from './queries/incentives'
import { useFetchProductRecommendations } from './queries/recommendations'
import { useFetchProductSuggestions, useFetchStoreSuggestions } from './queries/search'
import { useRetryBackoff } from './useRetryBackoff'

const server = fakeServer()
/**
 * Lays the changes over the initial auth state, so that a test names only what differs.
 */
const authOf = (changes: Partial<AuthState>) => ({ auth: { ...initialStates.auth, ...changes } })
// Timers and common headers outlive a single test, so one that fails halfway would otherwise hand
// its fake clock or bearer to the next.
afterEach(() => {
  jest.useRealTimers()
  clearGqlCommonHeaders()
})

/**
 * Answers every page in full, so the list never runs dry and only the carousel's own limits can
 * end it. The ids carry page and index, which keeps them distinct.
 */
const pages = ({ getMarketplaceClientProductRecommendationsInput: { page, itemsAmountPerRequest } }: never) => ({
  getMarketplaceClientProductRecommendations: {
    products: Array.from({ length: itemsAmountPerRequest }, (_, index) => ({ id: `${page}-${index}` })),
  },
})

// With pages of 4 and a limit of 10, the count goes 4, 8, 12 and stops there, because 8 is still
// too few and the last page isn't cut. Without pagination the first 4 are all.
test.each([
  [{ hasPagination: true, maxItemsToShow: 10 }, 12],
  [{ hasPagination: false, maxItemsToShow: 10 }, 4],
])('recommendations with %j end at %i', async (limits, expected) => {
  server.graphql('GetMarketplaceClientProductRecommendations', pages)
  const { wrapper } = openShop()
  const carousel = { ...limits, category: 'x', itemsAmountPerRequest: 4 }
  const { result } = await renderHook(() => useFetchProductRecommendations(carousel), { wrapper })
  await waitFor(() => expect(result.current.isSuccess).toBe(true))
  while (result.current.hasNextPage) {
    // Asked twice at once, it reads one page.
    await act(async () => {
      result.current.fetchNext()
      await server.settled()
    })
  }
  expect(result.current.data?.products).toHaveLength(expected)
  // One more call after the end must ask for nothing: 12 items stay at 3 requests, and 4 items at
  // 1.
  await act(async () => result.current.fetchNext())
  expect(server.requests).toHaveLength(expected / 4)
})

test('incentives wait for the bearer, and several readers at once ask once', async () => {
  server.graphql('getClientInfo', { getClient: { id: 'ana', lendingIncentives: [{ channels: ['IN_STORE'] }, {}] } })
  const { wrapper } = openShop()
  const { result, rerender } = await renderHook(() => useFetchIncentives({ isEnabled: true }), { wrapper })
  expect(server.requests).toEqual([])
  setGqlCommonHeader('Authorization', 'Bearer x')
  // The hook gets another render after the header is set, so that it can notice the bearer.
  await rerender(undefined)
  // Neither incentive is kept: one names only the IN_STORE channel, the other no channel.
  await waitFor(() => expect(result.current.data).toEqual([]))
  await act(() => Promise.all([result.current.refetch(), result.current.refetch()]))
  // One request for the first read and one shared by the two refetches.
  expect(server.requests).toHaveLength(2)
})

test('nothing is suggested for a product before somebody types, and a failure suggests nothing', async () => {
  server.graphql('getStoreAutocompleteSuggestion', server.drop)
  const { wrapper } = openShop()
  const watch = () => [useFetchProductSuggestions({ term: '' }), useFetchStoreSuggestions({ term: '' })]
  const { result } = await renderHook(watch, { wrapper })
  // Only the store suggestions are waited for, since the product hook is expected to have nothing
  // to ask with an empty term.
  await waitFor(() => expect(result.current[1]?.isPending).toBe(false))
  // Undefined means that no answer came, null that the read failed and was turned into an empty
  // result. Neither counts as an error.
  expect(result.current.map(({ data, isError }) => [data, isError])).toEqual([
    [undefined, false],
    [null, false],
  ])
})

test('a failed read is the screen’s to tell', async () => {
  server.graphql('GetClientChallenges', { errors: [{ message: 'Caído' }], data: null })
  // Unlike the store suggestions, this hook passes the failure on, with the server's message
  // behind a fixed prefix.
  const { result } = await renderHook(() => useFetchChallenges(), { wrapper: openShop().wrapper })
  await waitFor(() => expect(result.current.error?.message).toBe('GraphQL Error(s): Caído'))
})

test('whoever adds a product hears whether it is there, and an older summary doesn’t outlive it', async () => {
  const { store, queryClient, wrapper } = openShop()
  const queryKey = checkoutCacheKeys.cartSummary.all()
  let isCancelled = false
  // A summary that never answers and ends only when it is aborted, so isCancelled proves that
  // adding a product stopped it.
  const summary = ({ signal }: { signal: AbortSignal }) =>
    new Promise((_, reject) => {
      signal.addEventListener('abort', () => {
        isCancelled = true
        reject(new Error('aborted'))
      })
    })
  // Cancelling rejects this promise; without the catch it would be an unhandled rejection.
  queryClient.fetchQuery({ queryKey, queryFn: summary }).catch(() => {})
  const { result } = await renderHook(useAddProductToCart, { wrapper })
  const add = () => act(() => result.current.addProductToCart({ itemId: '1', quantity: 1 }))

  // Sets what the next looks at the cart find, with all items under one seller. countItems is the
  // number of entries, not the sum of their quantities.
  const inCart = (...items: { itemId: string; quantity: number }[]) =>
    server.graphql('GetInitialCartInfo', {
      getInitialCartInfo: { cart: { checkoutDetails: { countItems: items.length }, itemsBySeller: [{ items }] } },
    })
  inCart()
  server.graphql('AddItemToCartV2', { errors: [{ message: 'Sold out' }], data: null })
  // The server refuses and the cart doesn't hold the product either. The old summary is cancelled
  // even so, but no refresh of the webview is left pending.
  expect(await add()).toBe('refused')
  expect([isCancelled, store.getState().marketplace.cart.pendingWebviewRefresh]).toEqual([true, false])

  const cart = { checkoutDetails: { countItems: 1, hasInsufficientStockItems: false }, itemsBySeller: [] }
  server.graphql('AddItemToCartV2', { addItemToCartV2: { cart } })
  // A cart in the answer is enough for success, though its itemsBySeller is empty here. Its
  // countItems becomes the quantity in the store.
  expect(await add()).toBe('added')
  expect(store.getState().marketplace.cart).toMatchObject({ pendingWebviewRefresh: true, itemQuantity: 1 })

  // Without a cart in the answer, the cart itself knows.
  server.graphql('AddItemToCartV2', { addItemToCartV2: { cart: null } })
  expect(await add()).toBe('refused')
  // The cart now holds one where the last look found none, so the press did add it.
  inCart({ itemId: '1', quantity: 1 })
  expect(await add()).toBe('added')
  // The cart still holds one, as at the look before, so finding the product there isn't enough:
  // this press added nothing.
  expect(await add()).toBe('refused')
  server.graphql('AddItemToCartV2', server.drop)
  server.graphql('GetInitialCartInfo', server.drop)
  // With both the mutation and the look at the cart lost, neither answer can be given.
  expect(await add()).toBe('unknown')
})

test('a press isn’t over before it is known whether the product is in the cart', async () => {
  const look = server.hold({ getInitialCartInfo: { cart: { itemsBySeller: [] } } })
  server.graphql('GetInitialCartInfo', look)
  // The dropped mutation forces the hook to look at the cart, and that look is held until the test
  // releases it.
  server.graphql('AddItemToCartV2', server.drop)
  const { result } = await renderHook(useAddProductToCart, { wrapper: openShop().wrapper })
  await act(async () => {
    // Not awaited, because the promise can't settle before the release further down.
    void result.current.addProductToCart({ itemId: '1', quantity: 1 })
    await server.settled()
  })
  expect(server.requests.at(-1)?.operationName).toBe('GetInitialCartInfo')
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
  // Starts as a word that the hook never gives, so undefined at the end shows that the promise did
  // settle, only without an outcome.
  let outcome: unknown = 'none'
  await act(async () => {
    void result.current.addProductToCart({ itemId: '1', quantity: 1 }).then((told) => {
      outcome = told
    })
  })
  // The person changes while the mutation is still on its way; ana's answer then has to leave
  // eva's cart at 0.
  await act(async () => void store.dispatch(authActions.setUserData({ id: 'eva' })))
  await act(answer.release)
  expect([outcome, store.getState().marketplace.cart.itemQuantity]).toEqual([undefined, 0])
})

test.each([
  ['client', {}, 1],
  ['guest', { isGuest: true }, 0],
])('the shop’s copy of a %s’s cart follows later', async (_, auth, expected) => {
  server.graphql('UpdateShoppingCart', { updateShoppingCart: { success: true } })
  const { marketplace } = initialStates
  // Both cases have a cart id and a token, so being a guest is the only reason for no request.
  const cart = { ...marketplace.cart, cartId: 'c', authOMSToken: 't' }
  const { wrapper } = openShop({ ...authOf(auth), marketplace: { ...marketplace, cart } })
  const { result } = await renderHook(useUpdateShoppingCart, { wrapper })
  // The clock is faked only around the delay: rendering comes before, and real timers are back
  // before the wait for the server.
  jest.useFakeTimers()
  await act(() => result.current.updateShoppingCart())
  jest.advanceTimersByTime(UPDATE_CART_DELAY)
  jest.useRealTimers()
  await act(() => server.settled())
  expect(server.requests).toHaveLength(expected)
})

test('tries come further and further apart, never at once, and begin anew with each activation', async () => {
  jest.useFakeTimers()
  const callback = jest.fn()
  const { rerender } = await renderHook(
    ({ isActive }: { isActive: boolean }) => useRetryBackoff(callback, 1000, 2, isActive),
    {
      initialProps: { isActive: false },
    },
  )
  const callsAfter = async (ms: number) => {
    await act(async () => jest.advanceTimersByTime(ms))
    return callback.mock.calls.length
  }
  expect(await callsAfter(60_000)).toBe(0)
  await rerender({ isActive: true })
  // The first wait is 1000 ms and the next twice that. Nothing happens at 999, the first call
  // comes at 1000, and the second 2000 later. The awaits run from left to right, so each step
  // continues from the one before.
  expect([await callsAfter(999), await callsAfter(1), await callsAfter(1999), await callsAfter(1)]).toEqual([
    0, 1, 1, 2,
  ])
  await rerender({ isActive: false })
  await rerender({ isActive: true })
  // Had the waits gone on from before, the third call would take 4000 ms; a new activation is back
  // at 1000.
  expect(await callsAfter(1000)).toBe(3)
  // After two months the waits are as long as a timer can count: about 25 days.
  const day = 24 * 60 * 60_000
  // The waits from 2000 ms double 21 times in about 48.5 days. The next doubling would pass 2^31 -
  // 1 ms, beyond which setTimeout fires at once, so from there each wait is about 24.9 days and
  // two more fit into the 120.
  expect(await callsAfter(120 * day)).toBe(3 + 23)
})

// Each expected pair is whether the modal is still open and how many PATCH requests were sent. A
// used address is stopped before the change; a failing change is sent once but leaves the modal
// open.
test.each([
  ['a taken address', { isValid: true, isUsed: true }, undefined, [true, 0]],
  ['a change that fails', { isValid: true, isUsed: false }, 500, [true, 1]],
  ['a good one', { isValid: true, isUsed: false }, 200, [false, 1]],
])('a new e-mail for the shop: %s', async (_, email, status, expected) => {
  const account = /\/clients\/ana\/account$/
  server.rest('GET', account, { status: { value: 'INACTIVE', reason: 'EMAIL_INVALID' } })
  server.rest('POST', /email-validations$/, { email })
  server.rest('PATCH', account, () => server.status(status ?? 200, { status: { value: 'ACTIVE' } }))
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const { result } = await renderHook(useAccountEmailValidation, { wrapper: openShop(authOf({ id: 'ana' })).wrapper })
  await act(() => result.current.checkAccount())
  await act(async () => result.current.setEmail('ana@nuevo.test'))
  expect(result.current.isModalOpen).toBe(true)

  // From here the account reads as active, which is what the later check will find.
  server.rest('GET', account, { status: { value: 'ACTIVE' } })
  const later = jest.spyOn(globalThis, 'setTimeout')
  await act(() => result.current.validateNewEmail())
  // Picks the delayed check out by its delay and runs it by hand instead of waiting. The calls
  // have to be read before mockRestore, which clears them, and the optional call below covers the
  // cases where none was scheduled.
  const readAgain = later.mock.calls.find(([, ms]) => ms === CHECK_NEW_EMAIL_STATUS_DELAY)?.[0]
  later.mockRestore()
  await act(async () => void (await readAgain?.()))
  const changes = server.requests.filter(({ method }) => method === 'PATCH').length
  expect([result.current.isModalOpen, changes]).toEqual(expected)
  expect(result.current.isLoading).toBe(false)
})

test('an account that was asked for by somebody who has left says nothing about the next one', async () => {
  const answer = server.hold({ status: { value: 'INACTIVE', reason: 'EMAIL_INVALID' } })
  server.rest('GET', /\/clients\/ana\/account$/, answer)
  const { store, wrapper } = openShop(authOf({ id: 'ana' }))
  const { result } = await renderHook(useAccountEmailValidation, { wrapper })
  await act(async () => {
    // An address is typed first, so that the empty one at the end shows a reset and not just the
    // initial value.
    result.current.setEmail('ana@nuevo.test')
    void result.current.checkAccount()
  })
  await act(async () => void store.dispatch(authActions.setUserData({ id: 'eva' })))
  // This answer would mark the e-mail as invalid and open the modal if it still counted, but it
  // belongs to ana and eva is here now.
  await act(answer.release)
  expect(result.current).toMatchObject({ email: '', isModalOpen: false, account: undefined })
  expect(store.getState().marketplace.cart.isValidEmail).toBe(true)
})

test('the shop’s front is the server’s to lay out', async () => {
  const shortCuts = [{ name: 'Hogar', action: 'PRODUCT_SEARCH' }]
  const layout = server.hold({ getComprarTabLayout: { shortCuts } })
  server.graphql('getComprarTabLayout', layout)
  const { result } = await renderHook(useMarketplaceHome, { wrapper: openShop().wrapper })
  // While the layout is on its way there are no categories and the new home stays off.
  expect(result.current).toMatchObject({ carouselCategories: [], newMarketplaceHomeEnabled: false })
  await act(layout.release)
  await waitFor(() => expect(result.current.newMarketplaceHomeEnabled).toBe(true))
  expect(result.current.carouselCategories).toMatchObject([{ label: 'Hogar' }])
})

test('a token is read with its accents, with and without filling', () => {
  // Called outside a component, which works only as long as the hook uses no React hooks itself.
  const decode = useJwtDecoder()
  const part = (value: object, form: BufferEncoding) => Buffer.from(JSON.stringify(value)).toString(form)
  const claims = { name: 'Inés Muñoz?>' }
  // An empty object is "e30=" in base64 and "e30" in base64url, so both the filled and the bare
  // form are read.
  for (const form of ['base64', 'base64url'] as const) {
    expect(decode(`${part({}, form)}.${part(claims, form)}`)).toEqual({ header: {}, payload: claims })
  }
  // Text without a dot gives an empty object instead of an exception.
  expect(decode('sin-puntos')).toEqual({})
})
