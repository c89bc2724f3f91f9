import { hasOnlyOneSellerFilter } from '@kuvo/feature-module-product'
import { FilterKey, MARKETPLACE_FILTER_SOURCE, type SearchFilter } from '@kuvo/shared-state'

/** What the search is opened with. Links bring texts. */
export interface SearchParams {
  term?: string
  filters?: SearchFilter[]
  filterSource?: MARKETPLACE_FILTER_SOURCE
  /** Whose products these are, where a filter names the seller by another sign. */
  sellerName?: string
  /** Nothing is searched yet: the cursor stands in the field. */
  isSearch?: boolean
  /** The stores that were found come first. */
  focusStores?: boolean
  /** `false`: the search stands in the store already, and its results are to be shown. */
  shouldCleanState?: boolean
}

const flagOf = (value: unknown) =>
  value === true || value === 'true' ? true : value === false || value === 'false' ? false : undefined

function listOf(value: unknown): unknown[] {
  if (Array.isArray(value)) return value
  try {
    const parsed: unknown = typeof value === 'string' ? JSON.parse(value) : []
    return Array.isArray(parsed) ? parsed : []
  } catch {
    return []
  }
}

const isFilter = (value: unknown): value is SearchFilter => {
  const { key, value: wanted } = (value ?? {}) as Partial<Record<keyof SearchFilter, unknown>>
  return typeof key === 'string' && key !== '' && typeof wanted === 'string' && wanted !== ''
}

const isSource = (value: unknown): value is MARKETPLACE_FILTER_SOURCE =>
  Object.values<unknown>(MARKETPLACE_FILTER_SOURCE).includes(value)

/** What can’t be read is left out. */
export function openedWith(params: unknown) {
  const given = (params ?? {}) as Record<keyof SearchParams, unknown>
  const term = typeof given.term === 'string' ? given.term.trim() : ''
  const filters = listOf(given.filters)
    .filter(isFilter)
    .map(({ key, value }) => ({ key, value }))
  const filtersSource = isSource(given.filterSource) ? given.filterSource : MARKETPLACE_FILTER_SOURCE.ALL
  const [isSearch, focusStores, shouldCleanState] = [given.isSearch, given.focusStores, given.shouldCleanState].map(
    flagOf,
  )
  const hasSearch = term !== '' || filters.length > 0 || isSource(given.filterSource) || focusStores === true
  const sellerName =
    typeof given.sellerName === 'string'
      ? given.sellerName
      : filters.find(({ key }) => key === FilterKey.SELLER_NAME)?.value
  return {
    term,
    filters,
    filtersSource,
    sellerName: hasOnlyOneSellerFilter(filters) ? (sellerName ?? '') : '',
    type:
      focusStores || filtersSource === MARKETPLACE_FILTER_SOURCE.STORE ? ('stores' as const) : ('products' as const),
    isSearching: isSearch === true,
    /** Opened by its name alone, the search has only begun. */
    isListVisible: isSearch ?? (!hasSearch && shouldCleanState === undefined),
    isKept: shouldCleanState === false && !hasSearch,
  }
}
