/*
 * Drives the whole search screen against a fake server, from typing through suggestions to
 * results, sorting and the product page. Before each test the history is emptied and every query
 * the tests start with gets a default answer; a test then overrides single answers where it needs
 * failure, delay or emptiness. Checks look at what is on screen and, through `asked`, at the
 * product searches that were really sent.
 */
import { AppStorage, AppStorageProvider, StorageKeys } from '@kuvo/data-access-storage'
import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { Place, renderScreen } from '@kuvo/render-screen'
import { marketplaceStore, searchAndFiltersStore } from '@kuvo/shared-feature-marketplace'
import { SEARCH_AND_FILTERS_ACTIONS } from '@kuvo/shared-state'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native'
import type { SearchParams } from './openedWith'
import { SearchResultsScreen } from './SearchResultsScreen'

const server = fakeServer()

/**
 * Shared by the made-up products, since no test here depends on price or stock.
 */
const offer = { price: 50_000, formattedPrice: '$ 50.000', discountPercentage: 0, availableQuantity: 3 }
/**
 * The name doubles as the id, so names within one answer must differ.
 */
const hit = (name: string) => ({
  id: name,
  category: 'Zapatos',
  isFavorite: false,
  brand: { id: '1', name: 'Brisa' },
  items: [{ id: `${name}-1`, completeName: name, images: [], variations: [], seller: { id: 's', offer } }],
})
/**
 * Called without names it gives an empty result with a total of 0. The null cursor says that no
 * page follows.
 */
const found = (...names: string[]) => ({
  searchProducts: {
    hits: names.map(hit),
    pagination: { totalResults: names.length, nextCursor: null },
    searchContext: [],
  },
})
type Asked = { searchProductsInput: { term: string; filters: object[]; sort: string } }
/**
 * Inputs of the product searches alone, in the order the server recorded them, so `at(-1)` is the
 * latest one and the length counts requests.
 */
const asked = () =>
  server.requests
    .filter(({ operationName }) => operationName === 'SearchProducts')
    .map(({ variables }) => (variables as Asked).searchProductsInput)

const store = (name: string) => ({ id: name, slug: name, name, logos: [], categories: [], oms: { sellers: [] } })

beforeEach(async () => {
  ToggleAccessorFactory('STORAGE', { GLOBAL_FILTERS_RELEASE: 'on' })
  AppStorage.setProvider(AppStorageProvider.ASYNC_STORAGE)
  // Storage outlives a single test, so a term remembered by one would otherwise show up in the
  // next.
  await AppStorage.removeItem(StorageKeys.SEARCH_HISTORY)
  // Both kinds of suggestion and the top searches share this shape of hits with a term.
  const terms = (...names: string[]) => ({ hits: names.map((term) => ({ term })) })
  server.graphql('GetTopSearchedTerms', { getTopSearchedTerms: terms('morral') })
  server.graphql('GetProductCategoriesTree', {
    getProductCategoriesTree: { categories: [{ id: 'hogar', name: 'Hogar' }] },
  })
  server.graphql('GetAutocompleteSuggestion', { getAutocompleteSuggestion: terms('zapatos rojos') })
  server.graphql('getStoreAutocompleteSuggestion', { getStoreAutocompleteSuggestion: terms('Zapatería') })
  server.graphql('GetMarketplaceQuickFilter', { getMarketplaceQuickFilter: { countSelectedFilters: 0, filters: [] } })
  server.graphql('GetMarketplaceFilters', { getMarketplaceFilters: { categories: [], priceRange: null, filters: [] } })
  server.graphql('GetInitialCartInfo', { getInitialCartInfo: { cart: null } })
  // The answer repeats the term asked for: "tenis" brings "tenis uno" and "tenis dos". A name on
  // screen therefore tells which search it belongs to.
  server.graphql('SearchProducts', ({ searchProductsInput: { term } }: Asked) => found(`${term} uno`, `${term} dos`))
  // Only page 0 holds a store. Later pages are empty, so "Casa" can't come twice however far the
  // list reads on.
  server.graphql('SearchStoresV2', ({ searchStoresV2Input: { page } }: { searchStoresV2Input: { page: number } }) => ({
    searchStoresV2: { hits: page === 0 ? [store('Casa')] : [] },
  }))
})

/**
 * Made once, so the screen gets the same object on each render.
 */
const noCredit = {}
const Search = () => <SearchResultsScreen lendingData={noCredit} />
/**
 * Uses the real reducers, so tests can dispatch to the store and read it. `Place` takes the
 * position of the product page, which lets a test check where a press led.
 */
const open = (params?: SearchParams) =>
  renderScreen(Search, {
    params,
    reducers: { marketplace: marketplaceStore, searchAndFilters: searchAndFiltersStore },
    others: { FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL: Place },
  })
/**
 * Looked up anew on each call, because the field may be mounted again between steps.
 */
const field = () => screen.getByPlaceholderText('¿Qué necesitas hoy?')
/**
 * Focus comes first, as it does for a person: the field is entered before its text changes.
 */
const write = async (text: string) => {
  await fireEvent(field(), 'focus')
  await fireEvent.changeText(field(), text)
}

// Covers three ways out of the field: pressing a suggestion, going back, and submitting.
test('from the first letters to the results, and back to them after another look at the field', async () => {
  await open({ isSearch: true })
  expect(await screen.findByText('morral')).toBeOnTheScreen()
  await write('zapa')
  await fireEvent.press(await screen.findByText('zapatos rojos'))
  expect(await screen.findByText('zapatos rojos uno')).toBeOnTheScreen()
  expect(field()).toHaveDisplayValue('zapatos rojos')

  // Leaving the field with the back button drops the unsent "tenis" and restores the applied term.
  // The count of 1 shows that neither the typing nor the return asked for products again.
  await write('tenis')
  await fireEvent.press(screen.getByRole('button', { name: 'Volver' }))
  expect(field()).toHaveDisplayValue('zapatos rojos')
  expect(asked()).toHaveLength(1)

  await write(' tenis ')
  await fireEvent(field(), 'submitEditing')
  expect(await screen.findByText('tenis dos')).toBeOnTheScreen()
  await fireEvent(field(), 'focus')
  // Only what people write themselves is remembered.
  await fireEvent.press(await screen.findByRole('button', { name: 'Borrar tenis de tus búsquedas' }))
  // An empty list after removing "tenis" also proves that the pressed suggestion "zapatos rojos"
  // was never saved. The wait is needed because the removal is written asynchronously.
  await waitFor(async () => expect(await AppStorage.getItem(StorageKeys.SEARCH_HISTORY)).toBe('[]'))
})

test('a store that was suggested opens the stores, and a search by category its own filters', async () => {
  await open()
  await write('zapa')
  await fireEvent.press(await screen.findByText('Zapatería'))
  expect(await screen.findByText('Casa')).toBeOnTheScreen()
  expect(screen.getByRole('tab', { name: 'Tiendas' })).toBeSelected()
  // The stores tab opened first, so the product list was never mounted and sent nothing.
  expect(asked()).toEqual([])

  // Emptying the field brings back the ideas, and the categories with them.
  await write('')
  await fireEvent.press(await screen.findByText('Hogar'))
  await screen.findByText('Hogar uno')
  // The category's name becomes the term and its id the filter value. The list holds one entry, so
  // this is the first product search of the test.
  expect(asked()).toMatchObject([{ term: 'Hogar', filters: [{ key: 'category-1', value: 'hogar' }] }])
})

test('a new search begins with what was looked for, and keeps nothing of the one before', async () => {
  const { store } = await open({ isSearch: true })
  // Leaves a trace of an earlier search in the shared state; the last check expects the new search
  // to have wiped it.
  await act(async () => store.dispatch(SEARCH_AND_FILTERS_ACTIONS.setLendingProduct('cupo')))
  await fireEvent.press(await screen.findByText('morral'))
  await fireEvent.press(await screen.findByRole('tab', { name: 'Tiendas' }))
  // Entering the field and going back is not a new search, so the chosen tab has to survive it.
  await fireEvent(field(), 'focus')
  await fireEvent.press(screen.getByRole('button', { name: 'Volver' }))
  expect(screen.getByRole('tab', { name: 'Tiendas' })).toBeSelected()
  await write('zapa')
  await fireEvent.press(await screen.findByText('zapatos rojos'))
  // A newly pressed product suggestion does reset the tab, although stores were in front a moment
  // ago.
  expect(screen.getByRole('tab', { name: 'Productos' })).toBeSelected()
  expect(store.getState().searchAndFilters.lendingProduct).toBe('')
})

test('nothing found, and nothing that could be read, each lead on', async () => {
  // Replaces the default answer before the screen opens, so the very first search already fails.
  server.graphql('SearchProducts', server.drop)
  await open({ term: 'xyz', filters: [{ key: 'brand', value: 'Brisa' }] })
  const again = await screen.findByRole('button', { name: 'Intentar de nuevo' })
  // Must be set before the retry is pressed. "xyz" now finds nothing, which brings the button for
  // seeing all products; the empty term finds "Mesa".
  server.graphql('SearchProducts', ({ searchProductsInput: { term } }: Asked) => found(...(term ? [] : ['Mesa'])))
  await fireEvent.press(again)
  await fireEvent.press(await screen.findByRole('button', { name: 'Ver todos los productos' }))
  expect(await screen.findByText('Mesa')).toBeOnTheScreen()
  // Seeing all products clears the filters along with the term; a remaining brand filter would
  // narrow the list.
  expect(asked().at(-1)).toMatchObject({ term: '', filters: [] })
  expect(field()).toHaveDisplayValue('')
})

test('a slow answer to an earlier search changes nothing', async () => {
  // Holds this answer back until `release` is called, so the order of arrival is fixed and doesn't
  // rest on timing.
  const slow = server.hold(found('Lento'))
  server.graphql('SearchProducts', ({ searchProductsInput: { term } }: Asked) =>
    term === 'lento' ? slow() : found('Rápido'),
  )
  await open({ term: 'lento' })
  await write('rápido')
  await fireEvent(field(), 'submitEditing')
  await screen.findByText('Rápido')
  // The late answer is let in only after "Rápido" is visible. `act` lets the updates it causes
  // finish, without which the absence check could pass too early.
  await act(slow.release)
  expect(screen.queryByText('Lento')).toBeNull()
})

test('products sort in other ways, and lead to their page', async () => {
  const { place } = await open({ term: 'tenis' })
  await fireEvent.press(await screen.findByText('Recomendados'))
  await fireEvent.press(screen.getByText('Menor precio'))
  // The press returns before the new request is recorded, hence the wait.
  await waitFor(() => expect(asked().at(-1)).toMatchObject({ sort: 'PRICE_ASC' }))
  // Limits the product press below to the list, so equal text elsewhere on the screen can't match.
  const list = within(screen.getByTestId('search-results-products'))
  // Waits until the sorted answer has arrived and its two products are counted, so the press
  // doesn't hit a list that is about to be replaced.
  await waitFor(() => expect(screen.getByText('2 productos')).toBeOnTheScreen())
  server.graphql('CreateMarketplaceShoppingIntent', { createMarketplaceShoppingIntent: { success: true } })
  await fireEvent.press(list.getByText('tenis dos'))
  await waitFor(() => expect(place()).toBe('FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL'))
})
