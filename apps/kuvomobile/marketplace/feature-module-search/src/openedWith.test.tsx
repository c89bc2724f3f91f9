import { openedWith } from './openedWith'

const bnpn = { key: 'bnpn', value: 'true' }
const seller = { key: 'sellername', value: 'Casa' }

test.each<[string, object | undefined, Partial<ReturnType<typeof openedWith>>]>([
  ['a category', { isSearch: false, focusStores: false, shouldCleanState: true, filters: [bnpn] }, { filters: [bnpn] }],
  ['a shortcut', { isSearch: false, shouldCleanState: true, filters: [], term: 'tenis' }, { term: 'tenis' }],
  ['whoever wants to look around', { isSearch: false, focusStores: false, shouldCleanState: true }, {}],
  ['buying by PSE', { filters: [], shouldCleanState: true }, {}],
  ['the way to stores', { filterSource: 'STORE', shouldCleanState: true }, { filtersSource: 'STORE', type: 'stores' }],
  ['a banner', { filterSource: 'PRODUCT' }, { filtersSource: 'PRODUCT' }],
  ['stores first', { isSearch: false, focusStores: true, shouldCleanState: true }, { type: 'stores' }],
  ['a field to write in', { isSearch: true, shouldCleanState: true }, { isSearching: true, isListVisible: true }],
  ['the screen’s name alone', undefined, { isListVisible: true }],
  ['a search that stands', { shouldCleanState: false }, { isKept: true }],
  [
    'a link',
    { filters: JSON.stringify([seller, { key: 'brand' }, null, 7]), shouldCleanState: 'true', isSearch: 'false' },
    { filters: [seller], sellerName: 'Casa' },
  ],
  [
    'a broken link',
    { filters: '[{', filterSource: 'ELSEWHERE', term: ['x'], isSearch: 'perhaps' },
    { isListVisible: true },
  ],
])('%s opens its results', (_, params, expected) => {
  expect(openedWith(params)).toEqual({
    term: '',
    filters: [],
    filtersSource: 'ALL',
    sellerName: '',
    type: 'products',
    isSearching: false,
    isListVisible: false,
    isKept: false,
    ...expected,
  })
})
