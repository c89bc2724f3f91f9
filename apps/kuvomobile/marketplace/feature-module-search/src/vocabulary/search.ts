import { PRODUCT_SORTING_OPTIONS, type SearchFilter, STORE_SORTING_OPTIONS } from '@kuvo/shared-state'

export { PRODUCT_SORTING_OPTIONS, STORE_SORTING_OPTIONS } from '@kuvo/shared-state'

export const MAX_SEARCH_HISTORY = 3
export const MAX_SEARCH_TRENDS = 3
export const MAX_PRODUCT_SUGGESTIONS = 5
export const MAX_STORE_SUGGESTIONS = 5
export const MINIMUM_SEARCH_TERM_LENGTH = 2

/** The list that a searched term came from, as analytics calls it. */
export const SEARCH_SECTION_NAME = {
  USER_INPUT: 'user_input',
  RECENT_SEARCH: 'recent_search',
  SEARCH_TREND: 'search_trend',
  RECOMMENDED_PRODUCT: 'recommended_product',
  RECOMMENDED_STORES: 'recommended_stores',
} as const
export type SEARCH_SECTION_NAME = (typeof SEARCH_SECTION_NAME)[keyof typeof SEARCH_SECTION_NAME]

/** What somebody pressed to search for it. */
export interface SearchTermPressParams {
  searchTermPressed: string
  saveInSearchHistory?: boolean
  /** The list of results that it aims at. */
  type?: 'products' | 'stores'
  filters?: SearchFilter[]
}

export const SearchResultsTabsEnum = { PRODUCTS: 0, STORES: 1 } as const
export type SearchResultsTabsEnum = (typeof SearchResultsTabsEnum)[keyof typeof SearchResultsTabsEnum]

/** What analytics calls the tabs. */
export const tabComponentNames = { PRODUCTS: 'Products', STORES: 'Stores' } as const

/** What analytics calls the orders of a list; screens have words of their own. */
export const sortingOptionLabels = {
  [PRODUCT_SORTING_OPTIONS.RELEVANCE_DESC]: 'Recommended',
  [PRODUCT_SORTING_OPTIONS.ORDERS_DESC]: 'Most Sold',
  [PRODUCT_SORTING_OPTIONS.RELEASE_DESC]: 'Recent',
  [PRODUCT_SORTING_OPTIONS.DISCOUNT_DESC]: 'Descuento',
  [PRODUCT_SORTING_OPTIONS.PRICE_ASC]: 'Low to High Price',
  [PRODUCT_SORTING_OPTIONS.PRICE_DESC]: 'High to Low Price',
  [STORE_SORTING_OPTIONS.RECOMMENDED]: 'Recommended',
  [STORE_SORTING_OPTIONS.SCORE_B]: 'More Sales',
  [STORE_SORTING_OPTIONS.STORE_NAME_ASC]: 'Alphabetic (A-Z)',
  [STORE_SORTING_OPTIONS.STORE_NAME_DESC]: 'Alphabetic (Z-A)',
} as const
