import { Place, renderScreen } from '@kuvo/render-screen'
import { ToastsContext } from '@kuvo/ui-components'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { type ComponentProps, type PropsWithChildren, use } from 'react'
import { FavoritesScreen } from './FavoritesScreen'
import { favoritesStore } from './state/favoritesStore'

const server = fakeServer()
const FRONT = 'FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU'

/** What the server holds: the newest first. */
let held: string[]
const productOf = (id: string) => ({
  id,
  category: 'Hogar',
  sellerId: 's',
  sku: `${id}01`,
  name: `Producto ${id}`,
  price: 50_000,
  imageUrl: null,
  availableQuantity: 3,
  store: null,
})
const answer = ({
  getFavoriteProductsInput: { page, size },
}: {
  getFavoriteProductsInput: Record<string, number>
}) => ({
  getClient: {
    id: 'ana',
    favoriteProducts: {
      totalProducts: held.length,
      products: held.slice(Number(page) * Number(size), (Number(page) + 1) * Number(size)).map(productOf),
    },
  },
})
const removals = () => server.requests.filter(({ operationName }) => operationName === 'removeFavoriteProduct')

const open = (options: Parameters<typeof renderScreen>[1] = {}) =>
  renderScreen(FavoritesScreen, {
    others: { BEFORE: Place, [FRONT]: Place },
    reducers: { favorites: favoritesStore },
    state: { auth: { isLoggedIn: true, id: 'ana' }, favorites: { shownFavoritesHints: true } },
    ...options,
  })
const unfavorite = (id: string) =>
  fireEvent.press(screen.getByRole('button', { name: `Quitar Producto ${id} de favoritos` }))
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

beforeEach(() => {
  jest.useFakeTimers()
  held = ['1', '2', '3']
  server.graphql('getClientInfo', answer)
  server.graphql('removeFavoriteProduct', ({ removeFavoriteProductInput: { productId } }) => {
    held = held.filter((id) => id !== productId)
    return { removeFavoriteProduct: true }
  })
})
afterEach(() => jest.useRealTimers())

test('of two products that were taken off the list one comes back, and the server hears of the other', async () => {
  await open()
  await screen.findByText('Producto 1')
  await unfavorite('1')
  await unfavorite('2')
  expect(screen.queryByText('Producto 1')).toBeNull()
  const [undo] = screen.getAllByRole('button', { name: 'Deshacer' })
  if (!undo) throw new Error('There is no way back')
  await fireEvent.press(undo)
  expect(screen.getAllByText(/^Producto/).map(({ props }) => props.children)).toEqual(['Producto 1', 'Producto 3'])
  expect(removals()).toHaveLength(0)
  await pass(5000)
  expect(removals().map(({ variables }) => variables)).toEqual([{ removeFavoriteProductInput: { productId: '2' } }])
  expect(held).toEqual(['1', '3'])
  expect(screen.getAllByText(/^Producto/)).toHaveLength(2)
})

test('no reading brings back what is just leaving, and a failed removal does, with a word', async () => {
  server.graphql('removeFavoriteProduct', server.drop)
  const { queryClient } = await open()
  await screen.findByText('Producto 1')
  await unfavorite('1')
  await act(() => queryClient.refetchQueries())
  expect(screen.queryByText('Producto 1')).toBeNull()
  await pass(4000)
  expect(screen.getByText('Producto 1')).toBeOnTheScreen()
  expect(screen.getByText('No pudimos quitarlo. Sigue en tus favoritos.')).toBeOnTheScreen()
})

test('a toast that is swept away, as before a payment, keeps nothing hidden and undecided', async () => {
  let toasts: ComponentProps<typeof ToastsContext>['value'] | undefined
  function Sweeper({ children }: PropsWithChildren) {
    toasts = use(ToastsContext)
    return children
  }
  await open({ Wrapper: Sweeper })
  await screen.findByText('Producto 1')
  await unfavorite('1')
  await act(async () => toasts?.suppressToasts())
  await pass(6000)
  expect(held).toEqual(['2', '3'])
  expect(removals()).toHaveLength(1)
})

test('whoever takes away a whole page reads the next one', async () => {
  held = Array.from({ length: 21 }, (_, index) => String(index + 1))
  await open()
  await screen.findByText('Producto 1')
  const list = screen.getByTestId('favorites-list')
  for (const id of held.slice(0, 20)) {
    await fireEvent.scroll(list, { nativeEvent: { contentOffset: { y: 0 }, contentSize: {}, layoutMeasurement: {} } })
    await screen.findByText(`Producto ${id}`)
    await unfavorite(id)
  }
  expect(await screen.findByText('Producto 21')).toBeOnTheScreen()
  expect(screen.queryByText('Aún no tienes favoritos')).toBeNull()
  await pass(5000)
  expect(held).toEqual(['21'])
})

test('an end that is reached while the list is read again still leads further', async () => {
  jest.useRealTimers()
  held = Array.from({ length: 21 }, (_, index) => String(index + 1))
  const { queryClient } = await open()
  await screen.findByText('Producto 1')
  const again = server.hold(answer({ getFavoriteProductsInput: { page: 0, size: 20 } }))
  server.graphql('getClientInfo', again)
  await act(async () => void queryClient.refetchQueries())
  // A list tells of its end only once.
  await fireEvent(screen.getByTestId('favorites-list'), 'endReached')
  server.graphql('getClientInfo', answer)
  await act(again.release)
  await waitFor(() =>
    expect(server.requests.at(-1)?.variables).toEqual({ getFavoriteProductsInput: { page: 1, size: 20 } }),
  )
})

test('the next person on the phone keeps their own favourites', async () => {
  let id = 'ana'
  const { store } = await open({ reducers: { favorites: favoritesStore, auth: () => ({ isLoggedIn: true, id }) } })
  await screen.findByText('Producto 1')
  await unfavorite('1')
  id = 'luis'
  await act(async () => store.dispatch({ type: 'login' }))
  await pass(5000)
  expect(removals()).toHaveLength(0)
})

test('favourites that couldn’t be read aren’t none', async () => {
  server.graphql('getClientInfo', () => ({ data: { getClient: null }, errors: [{ message: 'No' }] }))
  await open()
  await screen.findByText('No pudimos traer tus favoritos')
  held = []
  server.graphql('getClientInfo', answer)
  await fireEvent.press(screen.getByRole('button', { name: 'Intentar de nuevo' }))
  expect(await screen.findByText('Aún no tienes favoritos')).toBeOnTheScreen()
})

test('the way back leads where the opener said, also by the phone’s own gesture', async () => {
  const onBack = jest.fn()
  const { navigation, place } = await open({ params: { onBack } })
  await fireEvent.press(screen.getByRole('button', { name: /Volver|Atrás/ }))
  await act(async () => navigation.goBack())
  expect(onBack).toHaveBeenCalledTimes(2)
  // Another way on is nobody's step back.
  await act(async () => navigation.navigate('BEFORE'))
  expect([onBack.mock.calls.length, place()]).toEqual([2, 'BEFORE'])
})
