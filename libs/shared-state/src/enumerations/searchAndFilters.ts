export const MARKETPLACE_FILTER_SOURCE = {
  ALL: 'ALL',
  PRODUCT: 'PRODUCT',
  STORE: 'STORE',
} as const
export type MARKETPLACE_FILTER_SOURCE = (typeof MARKETPLACE_FILTER_SOURCE)[keyof typeof MARKETPLACE_FILTER_SOURCE]

export const PRODUCT_SORTING_OPTIONS = {
  RELEVANCE_DESC: 'RELEVANCE_DESC',
  ORDERS_DESC: 'ORDERS_DESC',
  RELEASE_DESC: 'RELEASE_DESC',
  DISCOUNT_DESC: 'DISCOUNT_DESC',
  PRICE_ASC: 'PRICE_ASC',
  PRICE_DESC: 'PRICE_DESC',
} as const
export type PRODUCT_SORTING_OPTIONS = (typeof PRODUCT_SORTING_OPTIONS)[keyof typeof PRODUCT_SORTING_OPTIONS]

export const STORE_SORTING_OPTIONS = {
  RECOMMENDED: 'RECOMMENDED',
  SCORE_B: 'SCORE_B',
  STORE_NAME_ASC: 'STORE_NAME_ASC',
  STORE_NAME_DESC: 'STORE_NAME_DESC',
} as const
export type STORE_SORTING_OPTIONS = (typeof STORE_SORTING_OPTIONS)[keyof typeof STORE_SORTING_OPTIONS]

export const SEARCH_CONTEXT_TYPE = {
  CATEGORY: 'CATEGORY',
  COLLECTION: 'COLLECTION',
  STORE: 'STORE',
  KUVO: 'KUVO',
} as const
export type SEARCH_CONTEXT_TYPE = (typeof SEARCH_CONTEXT_TYPE)[keyof typeof SEARCH_CONTEXT_TYPE]

/** What a search can be narrowed by; the server's groups of filters bring further keys. */
export const FilterKey = {
  MIN_PRICE: 'min-price',
  MAX_PRICE: 'max-price',
  FIRST_LEVEL_CATEGORY: 'category-1',
  SECOND_LEVEL_CATEGORY: 'category-2',
  THIRD_LEVEL_CATEGORY: 'category-3',
  COLLECTION_ID: 'collection-id',
  SELLER_NAME: 'sellername',
  STORE_SLUG: 'store-slug',
  BRAND: 'brand',
} as const
export type FilterKey = (typeof FilterKey)[keyof typeof FilterKey]
