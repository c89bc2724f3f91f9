import {
  MARKETPLACE_FILTER_SOURCE,
  PRODUCT_SORTING_OPTIONS,
  STORE_SORTING_OPTIONS,
} from '../enumerations/searchAndFilters'

export interface SearchAndFiltersState {
  isSearchListVisible: { isVisible: boolean; type: string }
  searchTerm: string
  sellerName: string
  searchTermToQuery: string
  searchFiltersToQuery: unknown[]
  filtersSource: MARKETPLACE_FILTER_SOURCE
  searchHistory: unknown[]
  productSort: PRODUCT_SORTING_OPTIONS
  storeSort: STORE_SORTING_OPTIONS
  lendingData: Record<string, unknown>
  lendingProduct: 'cupo' | 'preapproval' | ''
  searchContext: { options: unknown[]; selectedOptionName?: string }
  isToggleFilterApplied: boolean
}

export const searchAndFilters: SearchAndFiltersState = {
  isSearchListVisible: { isVisible: true, type: 'products' },
  searchTerm: '',
  sellerName: '',
  searchTermToQuery: '',
  searchFiltersToQuery: [],
  filtersSource: MARKETPLACE_FILTER_SOURCE.ALL,
  searchHistory: [],
  productSort: PRODUCT_SORTING_OPTIONS.RELEVANCE_DESC,
  storeSort: STORE_SORTING_OPTIONS.RECOMMENDED,
  lendingData: {},
  lendingProduct: '',
  searchContext: { options: [], selectedOptionName: undefined },
  isToggleFilterApplied: false,
}
