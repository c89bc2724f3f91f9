/*
 * Checks how choices of categories, values and prices become search filters, and which prices a
 * credit leads to. Filters are written as text such as "talla=38 max-price=9000": one helper
 * parses it, another writes the result back, so an expectation covers keys, values and their order
 * at once. The credit cases feed small lending data both to the plain functions and to hooks
 * called without a component.
 */
import type { LendingData } from '@kuvo/shared-state'
import { creditsOf, type PriceOption } from './creditPrices'
import { getCleanMergedFilters } from './getCleanMergedFilters'
import {
  extractCategories,
  mergeCategoriesFiltersForStoreDispatch,
  mergeGenericFiltersForStoreDispatch,
  mergePriceFiltersForStoreDispatch,
} from './mergeFilters'
import { useFiltersPriceSection, useFiltersPriceSectionVisibleSections } from './useFiltersPriceSection'
import type { FilterCategory } from './values'

/**
 * Each node is marked selected, and its id serves as its name too.
 */
const node = (id: string, subCategories?: FilterCategory[]) => ({ id, name: id, selected: true, subCategories })
/**
 * Three levels deep under "moda", while "hogar" has an empty list below it, so levels 2 and 3 come
 * from "moda" alone.
 */
const tree = [node('moda', [node('zapatos', [node('tenis')])]), node('hogar', [])]
/**
 * Adds an unselected "other" to the chosen values. It must not turn up in a result, which shows
 * that unselected values are dropped.
 */
const group = (key: string, ...chosen: string[]) => ({
  key,
  name: key,
  values: [...chosen, 'other'].map((value) => ({ value, name: value, count: 1, selected: value !== 'other' })),
})
/**
 * Splits at spaces and then at "=", so neither may occur inside a key or a value.
 */
const filters = (text: string) =>
  text.split(' ').map((filter) => {
    const [key = '', value = ''] = filter.split('=')
    return { key, value }
  })
/**
 * No filters give an empty string, which is what the price cases compare with.
 */
const textOf = (all: { key: string; value: string }[]) => all.map(({ key, value }) => `${key}=${value}`).join(' ')

test('a choice takes the place of the one before it, and leaves all others', () => {
  // "category-1=hogar" goes although just levels 2 and 3 are chosen, since the category keys are
  // replaced together. The new ones are appended, so they stand at the end of the expected text.
  const searchFiltersToQuery = filters('category-1=hogar talla=38 talla=39 max-price=9000 collection-id=7')
  const categories = [...extractCategories(tree, 2), ...extractCategories(tree, 3)]
  expect(textOf(mergeCategoriesFiltersForStoreDispatch({ categories, searchFiltersToQuery }))).toBe(
    'talla=38 talla=39 max-price=9000 collection-id=7 category-2=zapatos category-3=tenis',
  )
  // Both sizes applied before, 38 and 39, give way to the single 40, as they share its key.
  const genericFilter = group('talla', '40')
  expect(textOf(mergeGenericFiltersForStoreDispatch({ genericFilter, searchFiltersToQuery }))).toBe(
    'category-1=hogar max-price=9000 collection-id=7 talla=40',
  )
})

test.each([
  [{ from: 10, to: 90 }, ''],
  [{ from: 20, to: 90 }, 'min-price=20'],
  [{ from: 0, to: 50 }, 'min-price=0 max-price=50'],
  [null, ''],
])('of prices between 10 and 90, %j asks for "%s"', (selected, expected) => {
  // The applied "min-price=5" is gone in each case, even where nothing is selected. A start of 0
  // is still written, because it is compared with the bound of 10 and not tested for being empty.
  const price = { minPrice: 10, maxPrice: 90, selected }
  expect(textOf(mergePriceFiltersForStoreDispatch({ price, searchFiltersToQuery: filters('min-price=5') }))).toBe(
    expected,
  )
})

test.each([
  ['category-1=moda talla=38', 'category-1=moda brand=Hilo talla=40 bnpn=true max-price=50'],
  ['category-1=hogar talla=38', 'category-1=moda bnpn=true max-price=50'],
  // What a banner or a link brought has no place on the page.
  ['collection-id=7 category-1=hogar colores=Azul', 'collection-id=7 category-1=moda bnpn=true max-price=50'],
])('after %s, the page applies %s', (applied, expected) => {
  // In the first case the category stays "moda", so brand and size are kept. In the second it
  // moves from "hogar" to "moda", and both are dropped, though they were chosen on this very page.
  // The start of 10 equals the lower bound, so the price adds "max-price=50" alone.
  const selections = {
    searchFiltersToQuery: filters(applied),
    selectedCategories: extractCategories(tree, 1).slice(0, 1),
    selectedSmartFilters: [group('brand', 'Hilo'), group('talla', '40')],
    selectedOtherOptions: [group('bnpn', 'true')],
    selectedPrice: { minPrice: 10, maxPrice: 90, selected: { from: 10, to: 50 } },
  }
  expect(textOf(getCleanMergedFilters(selections))).toBe(expected)
})

type State = LendingData['cupo']['state']['value']
/**
 * An available, affordable credit line unless a case names another state.
 */
const credit = (remainingBalance: number, value: State = 'AVAILABLE') => ({
  cupo: { remainingBalance, state: { value }, isPurchaseAffordable: true },
})
const offer = (type: 'zuveri' | 'preapproval', amount: number) => ({ preaproval: { type, amount, isExpired: false } })

test.each<[PriceOption, Partial<LendingData>, number[] | undefined]>([
  ['cupo', credit(300_000), [5000, 300_000]],
  ['cupo', credit(0), [5000, 80_000]],
  ['cupo', credit(4000), [0, 4000]],
  ['preapproval', { ...credit(300_000), ...offer('zuveri', 900_000) }, [300_001, 900_000]],
  ['preapproval', { ...credit(300_000), ...offer('zuveri', 200_000) }, [0, 200_000]],
  ['preapproval', offer('zuveri', 900_000), [20_000, 900_000]],
  ['preapproval', { ...credit(300_000), ...offer('preapproval', 900_000) }, [5000, 900_000]],
  ['preapproval', credit(300_000), undefined],
  ['range', credit(300_000), [20_000, 80_000]],
])('the price option "%s" with %j selects %j', (option, lendingData, expected) => {
  const setPriceSelected = jest.fn()
  const setPriceSelectedOption = jest.fn()
  const priceRange = { minPrice: 1000, maxPrice: 100_000, selected: null }
  const given = { lowValue: 20_000, highValue: 80_000, priceRange, lendingData }
  // Called as a plain function outside a render, so a React hook inside it would fail here. With a
  // balance of 300,000, the larger offer starts at 300,001. An offer of 200,000 lies below that
  // start, so its range begins at 0 instead.
  useFiltersPriceSection({ ...given, setPriceSelected, setPriceSelectedOption }).handleRadioButtonPress(option)
  // The option is marked even where there is no offer to take prices from.
  expect(setPriceSelectedOption).toHaveBeenCalledWith(option)
  const [from, to] = expected ?? []
  // Compares the whole list of calls: one call that keeps the bounds and sets the selection, or
  // none when the option yields no prices.
  expect(setPriceSelected.mock.calls).toEqual(
    expected ? [[{ minPrice: 1000, maxPrice: 100_000, selected: { from, to } }]] : [],
  )
})

test.each<[Partial<LendingData>, string[]]>([
  [{ ...credit(300_000), ...offer('zuveri', 900_000) }, ['cupo', 'preapproval']],
  [{ ...credit(300_000, 'BLOCKED'), ...offer('preapproval', 900_000) }, ['preapproval']],
  [{ preaproval: { type: 'preapproval', amount: 900_000, isExpired: true } }, []],
  [credit(0), []],
])('with %j one can pay by %j', (lendingData, expected) => {
  // The order counts too: the credit line comes before the offer. A blocked line, an expired offer
  // and a balance of 0 each drop out.
  expect(creditsOf(lendingData).map(({ option }) => option)).toEqual(expected)
})

test.each<[boolean, Partial<LendingData> | undefined, boolean]>([
  [true, credit(300_000), false],
  [false, undefined, false],
  [false, { ...credit(300_000, 'FROZEN'), ...offer('zuveri', 1) }, false],
  [false, credit(300_000, 'BLOCKED'), true],
  [false, offer('preapproval', 1), true],
])('a guest: %s, with %j, is offered prices by credit: %s', (isGuest, lendingData, expected) => {
  // The two flags are expected to be opposites, so one of the two price filters is shown in each
  // case.
  const shown = useFiltersPriceSectionVisibleSections({ isGuest, lendingData })
  expect([shown.showOptionsPriceFilter, shown.showSimplePriceFilter]).toEqual([expected, !expected])
})
