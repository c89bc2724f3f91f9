import { ampli } from '@kuvo/data-access-analytics'
import { Place, renderScreen } from '@kuvo/render-screen'
import { marketplaceStore } from '@kuvo/shared-feature-marketplace'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { type QuickAddProduct, useProductDetailsModalContext } from './ProductDetailsModalContext'
import { ProductDetailsModalProvider } from './ProductDetailsModalProvider'

const server = fakeServer()

const variation = (label: string, type: string, value: string) => ({ label, type, value })
const offer = {
  price: 80_000,
  formattedPrice: '$ 80.000',
  listPrice: 100_000,
  formattedListPrice: '$ 100.000',
  priceWithoutDiscount: 80_000,
  formattedPriceWithoutDiscount: '$ 80.000',
  discountPercentage: 20,
}
const item = (id: string, colour: string, size: string, availableQuantity = 3) => ({
  id,
  completeName: `Tenis Brisa, ${colour}, ${size}`,
  images: [{ id, url: `https://fotos.test/${id}.png` }],
  seller: { id: 'cumbre', offer: { ...offer, availableQuantity } },
  store: { slug: 'cumbre' },
  variations: [variation('Color', 'COLOR', colour), variation('Talla', 'SIZE', size)],
})
const shoe = {
  id: '1',
  name: 'Tenis Brisa',
  brand: { id: 0, name: 'Brisa' },
  category: 'Deportes',
  items: [
    item('11', 'Azul', '38'),
    item('12', 'Azul', '39', 0),
    // Nobody sells it any more.
    { ...item('14', 'Azul', '40'), seller: null },
    item('13', 'Rojo', '38'),
  ],
} as unknown as QuickAddProduct
const lamp = {
  ...shoe,
  id: '2',
  name: 'Lámpara',
  items: [{ ...item('21', '', ''), completeName: 'Lámpara', variations: [] }],
} as unknown as QuickAddProduct

const Cards = ({ first }: { first: QuickAddProduct }) => {
  const { setProduct } = useProductDetailsModalContext()
  return [first, lamp].map((product) => (
    <Text key={product.id} onPress={() => setProduct(product)}>
      {`Agregar ${product.id}`}
    </Text>
  ))
}
const openList = (first = shoe) => {
  const List = () => (
    <ProductDetailsModalProvider>
      <Cards first={first} />
    </ProductDetailsModalProvider>
  )
  return renderScreen(List, {
    route: 'RESULTS',
    others: { FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL: Place, FEATURE_MODULE_CHECKOUT_CART_SUMMARY: Place },
    reducers: { marketplace: marketplaceStore },
    Wrapper: ModalProvider,
  })
}

const cart = { checkoutDetails: { countItems: 1, hasInsufficientStockItems: false }, itemsBySeller: [] }
const added = { addItemToCartV2: { cart } }
/** Also while the sheet lies over the list. */
const choose = (product: string) =>
  fireEvent.press(screen.getByText(`Agregar ${product}`, { includeHiddenElements: true }))
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const guide = { name: 'Guía de tallas', value: '<img src="https://fotos.test/guia.png?a=1&amp;b=2">' }

beforeEach(() => {
  server.graphql('GetProductDetails', { getProductDetails: { product: { id: '1', properties: [guide] } } })
  server.graphql('GetInitialCartInfo', { getInitialCartInfo: { cart } })
})

test('colour and size are chosen, and what was chosen lands in the cart', async () => {
  const event = jest.spyOn(ampli, 'selectAddToCart').mockImplementation()
  server.graphql('AddItemToCartV2', added)
  const { place, store } = await openList()
  await choose('1')
  await press('Agregar al carrito')
  expect(await screen.findByText('Te falta elegir: talla')).toBeOnTheScreen()

  for (const name of ['39, Agotado', '40, Agotado']) {
    await fireEvent.press(screen.getByRole('radio', { name }))
    expect(screen.getByRole('button', { name: 'Agotado' })).toBeDisabled()
  }
  await fireEvent.press(screen.getByRole('radio', { name: '38' }))
  await fireEvent.press(screen.getByRole('radio', { name: 'Rojo' }))
  await press('Agregar al carrito')
  await screen.findByText('Tenis Brisa, Rojo, 38 está en tu carrito')
  const sent = server.requests.filter(({ operationName }) => operationName === 'AddItemToCartV2')
  expect(sent.map(({ variables }) => variables.addItemToCartInputV2)).toEqual([{ itemId: '13', quantity: 1 }])
  expect(store.getState().marketplace.cart.itemQuantity).toBe(1)
  expect(event).toHaveBeenCalledTimes(1)
  expect(event.mock.calls[0]?.[0]).toMatchObject({ fromQuick: true, productItemId: '13', screenName: 'RESULTS' })

  await fireEvent.press(screen.getByText('Ver carrito'))
  await waitFor(() => expect(place()).toBe('FEATURE_MODULE_CHECKOUT_CART_SUMMARY'))
})

test('the next notice takes the place of the last, and what was searched for is chosen', async () => {
  server.graphql('AddItemToCartV2', added)
  await openList({ ...shoe, picked: { Talla: '38' } })
  await choose('1')
  await press('Agregar al carrito')
  await screen.findByText('Tenis Brisa, Azul, 38 está en tu carrito')
  await choose('2')
  await press('Agregar al carrito')
  await screen.findByText('Lámpara está en tu carrito')
  await waitFor(() => expect(screen.queryByText('Tenis Brisa, Azul, 38 está en tu carrito')).toBeNull())
})

test('a late answer names its own product, and leaves alone whoever looks at another', async () => {
  const answer = server.hold({ errors: [{ message: 'Sold out' }], data: null })
  server.graphql('AddItemToCartV2', answer)
  await openList()
  await choose('2')
  await press('Agregar al carrito')
  await choose('1')
  // The other one's button is free.
  expect(screen.getByRole('button', { name: 'Agregar al carrito' })).toBeEnabled()
  await act(answer.release)
  expect(await screen.findByText('No pudimos agregar Lámpara. Puede que ya no haya más.')).toBeOnTheScreen()
  expect(screen.getByText('Tenis Brisa')).toBeOnTheScreen()
})

test('the size guide comes with the product’s details', async () => {
  await openList()
  await choose('1')
  const opener = screen.getByRole('button', { name: 'Guía de tallas' })
  await waitFor(() => expect(opener).toBeEnabled())
  await fireEvent.press(opener)
  const picture = await screen.findByLabelText('Guía de tallas')
  expect(picture.props.source).toEqual([{ uri: 'https://fotos.test/guia.png?a=1&b=2' }])
  expect(screen.getByText('Entendido')).toBeOnTheScreen()
})
