import { Place, renderScreen } from '@kuvo/render-screen'
import { searchAndFiltersStore } from '@kuvo/shared-feature-marketplace'
import type { LendingData, SearchAndFiltersState, SearchFilter } from '@kuvo/shared-state'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { FiltersBottomSheetProvider } from '../filters/sheet/FiltersBottomSheetProvider'
import { useAppliedSearch } from '../filters/useAppliedSearch'
import { QuickFiltersStore } from './QuickFiltersStore'
import { SearchResultsFilters } from './SearchResultsFilters'

const server = fakeServer()
const FILTERS = 'FEATURE_MODULE_MARKETPLACE_FILTERS'

const lendingData = {
  cupo: { remainingBalance: 90_000, state: { value: 'AVAILABLE' }, isPurchaseAffordable: true },
} satisfies Partial<LendingData>

type Asked = { getMarketplaceFiltersInput: { filters: SearchFilter[] } }

beforeEach(() => {
  server.graphql('GetMarketplaceFilters', ({ getMarketplaceFiltersInput: { filters } }: Asked) => {
    const group = (key: string, name: string, ...values: [value: string, name: string][]) => ({
      key,
      name,
      values: values.map(([value, name]) => ({
        value,
        name,
        count: 1,
        selected: filters.some((filter) => filter.key === key && filter.value === value),
      })),
    })
    const category = (id: string, name: string, subCategories: object[] = []) => ({
      id,
      name,
      selected: false,
      subCategories,
    })
    return {
      getMarketplaceFilters: {
        categories: [category('moda', 'Moda', [category('zapatos', 'Zapatos')]), category('hogar', 'Hogar')],
        priceRange: { minPrice: 10_000, maxPrice: 90_000, selected: { from: 10_000, to: 90_000 } },
        filters: [
          group('sellername', 'Tienda', ['s1', 'Cumbre'], ['s2', 'Cumbre']),
          group('bnpn', 'Paga con PSE', ['true', 'Sí'], ['false', 'No']),
        ],
      },
    }
  })
})

async function open(
  source: 'PRODUCT' | 'STORE',
  chosen: Partial<SearchAndFiltersState> = {},
  Row = SearchResultsFilters,
) {
  const Results = () => {
    const { searchTerm, searchFiltersToQuery } = useAppliedSearch()
    return (
      <FiltersBottomSheetProvider lendingData={lendingData}>
        <Row term={searchTerm} source={source} filters={searchFiltersToQuery} />
      </FiltersBottomSheetProvider>
    )
  }
  const { store, place } = await renderScreen(Results, {
    reducers: { searchAndFilters: searchAndFiltersStore },
    state: { auth: { isLoggedIn: true }, searchAndFilters: chosen },
    others: { BEFORE: Place, [FILTERS]: Place },
    Wrapper: ModalProvider,
  })
  await screen.findAllByRole('button', { name: /^(Todos los filtros|Categorías)/ })
  const search = () => store.getState().searchAndFilters
  const applied = () =>
    search()
      .searchFiltersToQuery.map(({ key, value }) => `${key}=${value}`)
      .join(' ')
  return { search, applied, place }
}
const press = (name: string | RegExp, role = 'button') => fireEvent.press(screen.getByRole(role, { name }))

test('of two sellers with one name the one that was pressed is chosen', async () => {
  const { applied } = await open('PRODUCT')
  await press('Tienda')
  const [, second] = screen.getAllByRole('checkbox', { name: /^Cumbre/ })
  if (second) await fireEvent.press(second)
  await press('Aplicar')
  expect(applied()).toBe('sellername=s2')
  expect(await screen.findByRole('button', { name: 'Tienda, 1 aplicado' })).toBeOnTheScreen()
})

test('a choice counts before the chips have heard of it', async () => {
  const { applied } = await open('PRODUCT')
  server.graphql('GetMarketplaceFilters', server.hold({}))
  for (const index of [0, 1]) {
    await press(/^Tienda/)
    const shop = screen.getAllByRole('checkbox', { name: /^Cumbre/ })[index]
    if (shop) await fireEvent.press(shop)
    await press('Aplicar')
  }
  expect(applied()).toBe('sellername=s1 sellername=s2')
  await press('Paga con PSE')
  await press('Paga con PSE')
  expect(applied()).toBe('sellername=s1 sellername=s2')
})

test('a switch asks for its "true" alone', async () => {
  const { applied } = await open('PRODUCT')
  await press('Paga con PSE')
  expect(applied()).toBe('bnpn=true')
  await waitFor(() => expect(screen.getByRole('button', { name: 'Paga con PSE' })).toBeSelected())
  await press('Paga con PSE')
  expect(applied()).toBe('')
})

test('prices within one’s credit stay limited, and other categories keep only what makes sense there', async () => {
  const talla = { key: 'talla', value: '38' }
  const { applied, search } = await open('PRODUCT', { searchFiltersToQuery: [talla] })
  await press('Precio')
  await press('Lo que alcanza con tu cupo', 'radio')
  await press('Aplicar')
  expect([applied(), search().lendingProduct]).toEqual(['talla=38 min-price=5000 max-price=90000', 'cupo'])

  await press(/^Categorías/)
  await press('Moda')
  await press('Zapatos')
  await press('Aplicar')
  expect(applied()).toBe('min-price=5000 max-price=90000 category-1=moda category-2=zapatos')
})

test('stores have no price; the button leads to all filters', async () => {
  const { place } = await open('STORE')
  expect(screen.queryByRole('button', { name: 'Precio' })).toBeNull()
  await press('Todos los filtros')
  await waitFor(() => expect(place()).toBe(FILTERS))
})

test('what narrows the results can be taken back without the chips', async () => {
  server.graphql('GetMarketplaceFilters', server.drop)
  const { place } = await open('PRODUCT', { searchFiltersToQuery: [{ key: 'talla', value: '38' }] })
  await press('Todos los filtros, 1 aplicado')
  await waitFor(() => expect(place()).toBe(FILTERS))
})

test('stores are ordered and narrowed in a sheet of their own', async () => {
  const { applied, search } = await open('STORE', {}, QuickFiltersStore)
  await press('Recomendadas')
  await press('De la Z a la A', 'radio')
  expect(search().storeSort).toBe('RECOMMENDED')
  await press('Ver tiendas')
  expect(search().storeSort).toBe('STORE_NAME_DESC')

  await press('Categorías')
  await press('Moda')
  await press('Hogar')
  await press('Ver tiendas')
  expect(applied()).toBe('category-1=moda category-1=hogar')
})
