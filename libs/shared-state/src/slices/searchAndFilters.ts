import {
  MARKETPLACE_FILTER_SOURCE,
  PRODUCT_SORTING_OPTIONS,
  STORE_SORTING_OPTIONS,
} from '../enumerations/searchAndFilters'
import type { KuvoCupo } from './lending'

/** `key` is a `FilterKey`, or the key of one of the server's groups of filters. */
export interface SearchFilter {
  key: string
  value: string
}

/** The credit with which somebody could pay what they find. */
export interface LendingData {
  cupo: Pick<KuvoCupo, 'remainingBalance' | 'state' | 'isPurchaseAffordable'>
  /** Only while it holds. */
  preaproval?: { amount?: number; isExpired: boolean; type: 'zuveri' | 'preapproval' }
}

/** Somewhere a search can be limited to; it is known by its name. */
export interface SearchContextOption {
  name: string
  iconUrl?: string | null
  sourceType: string
  criteria?: { term?: string | null; sort?: string | null; filters?: SearchFilter[] | null } | null
}

export interface SearchAndFiltersState {
  /** `type` is the list of results that a chosen term opens. */
  isSearchListVisible: { isVisible: boolean; type: 'products' | 'stores' }
  searchTerm: string
  sellerName: string
  searchTermToQuery: string
  searchFiltersToQuery: SearchFilter[]
  filtersSource: MARKETPLACE_FILTER_SOURCE
  searchHistory: string[]
  productSort: PRODUCT_SORTING_OPTIONS
  storeSort: STORE_SORTING_OPTIONS
  lendingData: Partial<LendingData>
  lendingProduct: 'cupo' | 'preapproval' | ''
  searchContext: { options: SearchContextOption[]; selectedOptionName: string | null }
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
  searchContext: { options: [], selectedOptionName: null },
  isToggleFilterApplied: false,
}
