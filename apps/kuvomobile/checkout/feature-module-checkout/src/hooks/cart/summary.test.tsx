import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { marketplaceStore } from '@kuvo/feature-module-marketplace'
import { renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, renderHook, screen, waitFor } from '@testing-library/react-native'
import { AppState } from 'react-native'
import type { Cart } from '../../data/types'
import { cartOf, itemOf } from '../../testing/samples'
import { useCartSummaryContext } from './CartSummaryContext'
import { useCartSummary } from './useCartSummary'
import { useItemsExceededMaxQuantity } from './useItemsExceededMaxQuantity'

const server = fakeServer()
const offer = (availableQuantity: number) => ({ ...itemOf('x').offer, availableQuantity })
const short = (itemId: string, left: number) =>
  itemOf(itemId, { state: 'INSUFFICIENT_STOCK', quantity: 4, offer: offer(left) })
const askedFor = (operation: string) => server.requests.filter(({ operationName }) => operationName === operation)
const answerWith = (cart: Cart | null) => server.graphql('GetCartV2', { getCartV2: { cart } })

beforeEach(() => ToggleAccessorFactory('STORAGE', {}))

/** A cart's screen, without its looks. */
async function openCart({ isWatching = false } = {}) {
  let summary: ReturnType<typeof useCartSummary> | undefined
  let stock: ReturnType<typeof useItemsExceededMaxQuantity> | undefined
  function Watcher() {
    stock = useItemsExceededMaxQuantity()
    return null
  }
  function Cart() {
    summary = useCartSummary()
    return isWatching && <Watcher />
  }
  const state = { auth: { isLoggedIn: true, id: 'ana' } }
  const view = await renderScreen(Cart, { state, reducers: { marketplace: marketplaceStore } })
  await waitFor(() => expect(summary?.isPending).toBe(false))
  const cart = () => summary?.cart
  const inStore = () => view.store.getState().marketplace.cart
  return { ...view, cart, inStore, summary: () => summary, stock: () => stock }
}

test('the count on the cart follows what the cart shows, and an answer without a cart changes nothing', async () => {
  answerWith(cartOf({ luz: [itemOf('lamp', { quantity: 3 })] }))
  const { cart, inStore, summary } = await openCart()
  await waitFor(() => expect(inStore()).toMatchObject({ itemQuantity: 3, items: [{ sku: 'lamp', quantity: 3 }] }))
  answerWith(null)
  await act(async () => void (await summary()?.refetch()))
  expect(cart()?.checkoutDetails.countItems).toBe(3)
  expect([inStore().itemQuantity, askedFor('GetCartV2').length]).toEqual([3, 3])
})

test('the cart is read again on the return to the app, but not while something lies over it', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear()
  answerWith(cartOf({}))
  const { navigation } = await openCart()
  const change = (state: 'background' | 'active') =>
    act(async () => {
      for (const [, tell] of listen.mock.calls) tell(state)
      await server.settled()
    })
  await change('active')
  expect(askedFor('GetCartV2').length).toBe(1)
  await change('background')
  await change('active')
  expect(askedFor('GetCartV2').length).toBe(2)

  jest.useFakeTimers()
  await act(async () => navigation.navigate('BEFORE'))
  await act(() => jest.advanceTimersByTimeAsync(300_000))
  jest.useRealTimers()
  expect(askedFor('GetCartV2').length).toBe(2)
})

test('what there is less of is lowered in one request; where nothing is left, it stays and says so', async () => {
  answerWith(cartOf({ luz: [short('few', 2), short('one', 1), short('none', 0)] }))
  const lowered = cartOf({ luz: [itemOf('few', { quantity: 2 }), itemOf('one'), short('none', 0)] })
  server.graphql('UpdateCartItemsV2', { updateCartItemsV2: { cart: lowered } })
  const { stock, summary } = await openCart({ isWatching: true })
  await waitFor(() => expect(stock()?.exceededAvailableStock).toBe(true))
  await act(() => server.settled())
  expect(askedFor('UpdateCartItemsV2').map(({ variables }) => variables.input.items)).toEqual([
    [
      { itemId: 'few', quantity: 2 },
      { itemId: 'one', quantity: 1 },
    ],
  ])
  expect(stock()?.exceededAvailableStockItemIds).toEqual(['few', 'one'])
  expect(summary()?.outOfStockItemIds).toEqual(['none'])
})

test('a refused lowering names nothing, and isn’t asked for without end', async () => {
  answerWith(cartOf({ luz: [short('few', 2)] }))
  server.graphql('UpdateCartItemsV2', { data: { updateCartItemsV2: null }, errors: [{ message: 'No' }] })
  const { stock } = await openCart({ isWatching: true })
  await waitFor(() => expect(askedFor('GetCartV2').length).toBe(2))
  await act(() => server.settled())
  expect(askedFor('UpdateCartItemsV2')).toHaveLength(1)
  expect(stock()).toMatchObject({ exceededAvailableStock: false, exceededAvailableStockItemIds: [] })
})

const gone = (itemId: string) => itemOf(itemId, { state: 'UNAVAILABLE' })
const refusal = { data: { updateCartItemsV2: null }, errors: [{ message: 'No' }] }

test.each([
  ['one', [gone('a')], { updateCartItemsV2: { cart: cartOf({}) } }, 'Quitamos el producto que no está disponible'],
  [
    'two',
    [gone('a'), gone('b')],
    { updateCartItemsV2: { cart: cartOf({}) } },
    'Quitamos los productos que no están disponibles',
  ],
  ['a refusal', [gone('a')], refusal, 'No pudimos confirmar el cambio'],
  ['nothing', [itemOf('a')], refusal, undefined],
])('taking out what is sold out: %s', async (_, items, answer, text) => {
  answerWith(cartOf({ luz: items }))
  server.graphql('UpdateCartItemsV2', answer)
  const { summary } = await openCart()
  await act(async () => summary()?.handleDeleteOutOfStockItems())
  if (text) expect(await screen.findByText(text)).toBeOnTheScreen()
  expect(askedFor('UpdateCartItemsV2')).toHaveLength(text ? 1 : 0)
})

test('a piece of the cart says so when it stands outside', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  await expect(renderHook(useCartSummaryContext)).rejects.toThrow('must be used within a CheckoutProvider')
})
