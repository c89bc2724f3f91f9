import { Place, renderScreen } from '@kuvo/render-screen'
import { searchAndFiltersStore } from '@kuvo/shared-feature-marketplace'
import type { LendingData, SearchAndFiltersState, SearchFilter } from '@kuvo/shared-state'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { FiltersScreen } from './FiltersScreen'

const server = fakeServer()
const RESULTS = 'FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS'

const lendingData = {
  cupo: { remainingBalance: 90_000, state: { value: 'AVAILABLE' }, isPurchaseAffordable: true },
} satisfies Partial<LendingData>

type Asked = { getMarketplaceFiltersInput: { filters: SearchFilter[]; source: string; term: string } }

function filtersFor({ getMarketplaceFiltersInput: { filters } }: Asked) {
  const has = (key: string, value: string) => filters.some((filter) => filter.key === key && filter.value === value)
  const group = (key: string, name: string, ...values: string[]) => ({
    key,
    name,
    values: values.map((value) => ({ value, name: value, count: 1, selected: has(key, value) })),
  })
  const amountOf = (key: string, otherwise: number) =>
    Number(filters.find((filter) => filter.key === key)?.value ?? otherwise)
  const isInFashion = has('category-1', 'moda') || has('category-1', 'Moda')
  const maxPrice = isInFashion ? 50_000 : 90_000
  const zapatos = { id: 'zapatos', name: 'Zapatos', selected: has('category-2', 'zapatos'), subCategories: [] }
  return {
    getMarketplaceFilters: {
      categories: [
        { id: 'moda', name: 'Moda', selected: isInFashion, subCategories: [zapatos] },
        { id: 'hogar', name: 'Hogar', selected: has('category-1', 'hogar'), subCategories: [] },
      ],
      priceRange: {
        minPrice: 10_000,
        maxPrice,
        selected: { from: amountOf('min-price', 10_000), to: amountOf('max-price', maxPrice) },
      },
      filters: [
        group('brand', 'Marca', 'Hilo', 'Lana'),
        ...(isInFashion ? [group('talla', 'Talla', '38', '39')] : []),
        group('bnpn', 'Paga con PSE', 'true'),
        group('physical-store', 'Con tienda física', 'true'),
      ],
    },
  }
}

beforeEach(() => server.graphql('GetMarketplaceFilters', filtersFor))

async function open(
  purpose: 'exploring' | 'refining',
  chosen: Partial<SearchAndFiltersState> = {},
  others = { [purpose === 'refining' ? RESULTS : 'HOME']: Place, [RESULTS]: Place },
) {
  const Screen = () => <FiltersScreen lendingData={lendingData} />
  const { store, place, navigation } = await renderScreen(Screen, {
    params: { purpose },
    others,
    reducers: { searchAndFilters: searchAndFiltersStore },
    state: { auth: { isLoggedIn: true }, searchAndFilters: chosen },
    Wrapper: ({ children }) => (
      <GestureHandlerRootView>
        <ModalProvider>{children}</ModalProvider>
      </GestureHandlerRootView>
    ),
  })
  const search = () => store.getState().searchAndFilters
  const applied = () =>
    search()
      .searchFiltersToQuery.map(({ key, value }) => `${key}=${value}`)
      .join(' ')
  return { search, applied, place, navigation }
}
const filters = (text: string) =>
  text.split(' ').map((filter) => {
    const [key = '', value = ''] = filter.split('=')
    return { key, value }
  })
const press = (name: string | RegExp, role = 'button') => fireEvent.press(screen.getByRole(role, { name }))

test('what a banner brought, and what nobody touched, stays', async () => {
  const { applied, place } = await open('refining', {
    searchTerm: 'tenis',
    searchFiltersToQuery: filters('collection-id=7 max-price=90000 bnpn=true regular-discount=true'),
  })
  await fireEvent.press(await screen.findByRole('checkbox', { name: 'Con tienda física' }))
  await press('Paga con PSE', 'checkbox')
  await press('Ver resultados')
  expect(applied()).toBe('collection-id=7 max-price=90000 regular-discount=true physical-store=true')
  await waitFor(() => expect(place()).toBe(RESULTS))
})

test('another category has other filters and prices; what was chosen goes along', async () => {
  const { applied } = await open('refining', { searchFiltersToQuery: filters('category-1=hogar') })
  await screen.findByRole('button', { name: 'Hogar' })
  await press('Paga con PSE', 'checkbox')
  await press('Lo que alcanza con tu cupo', 'radio')
  const late = server.hold(filtersFor)
  server.graphql('GetMarketplaceFilters', async (variables: Asked) => {
    await late()
    return filtersFor(variables)
  })
  await press('Hogar')
  await press('Moda')
  // Taken back before the answer comes, it stays so.
  await press('Paga con PSE', 'checkbox')
  await act(late.release)

  await fireEvent.press(await screen.findByRole('button', { name: 'Talla' }))
  await press(/^38/, 'checkbox')
  await press('Aplicar')
  expect(screen.getByRole('button', { name: 'Talla, 1 aplicado' })).toBeOnTheScreen()
  expect(screen.getByText('$ 5.000 - $ 90.000')).toBeOnTheScreen()
  await press('Ver resultados')
  expect(applied()).toBe('category-1=moda min-price=5000 max-price=90000 talla=38')
})

test('stores are narrowed by what stores have, and an explorer is led to them', async () => {
  const { applied, search, place } = await open('exploring', {
    searchTerm: 'tenis',
    searchFiltersToQuery: filters('talla=38'),
    filtersSource: 'PRODUCT',
  })
  await screen.findByRole('button', { name: 'Moda' })
  expect(search().filtersSource).toBe('ALL')
  expect(screen.queryByRole('button', { name: 'Borrar filtros' })).toBeNull()
  await press('Lo que alcanza con tu cupo', 'radio')
  await press('Tiendas', 'radio')
  await fireEvent.press(await screen.findByRole('button', { name: 'Moda' }))
  expect(screen.queryByText('Precio')).toBeNull()
  await press('Ver tiendas')
  expect([applied(), search().searchTerm, search().filtersSource]).toEqual(['category-1=moda', '', 'STORE'])
  await waitFor(() => expect(place()).toBe(RESULTS))
})

test('a category that a link named stays, and the sizes in it', async () => {
  const { applied } = await open('refining', { searchFiltersToQuery: filters('category-1=Moda talla=38') })
  await screen.findByRole('button', { name: 'Moda' })
  await press('Con tienda física', 'checkbox')
  await press('Ver resultados')
  expect(applied()).toBe('category-1=Moda talla=38 physical-store=true')
})

test('a failed page can be asked for again, and closed without a change', async () => {
  server.graphql('GetMarketplaceFilters', server.drop)
  const { applied, search } = await open('refining', { searchFiltersToQuery: filters('talla=38') })
  await screen.findByText('No pudimos traer los filtros')
  server.graphql('GetMarketplaceFilters', filtersFor)
  await press('Intentar de nuevo')
  await screen.findByRole('button', { name: 'Moda' })
  await press('Moda')
  await press('Tiendas', 'radio')
  await press('Cerrar')
  expect([applied(), search().filtersSource]).toEqual(['talla=38', 'STORE'])
})
