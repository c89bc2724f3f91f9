import { FilterKey } from '@kuvo/shared-state'

export { MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'

/** The states of a credit line that decide which prices are offered as a filter. */
export const CupoState = {
  AVAILABLE: 'AVAILABLE',
  FROZEN: 'FROZEN',
  CANCELED: 'CANCELED',
  NOT_ASSIGNED: 'NOT_ASSIGNED',
} as const
export type CupoState = keyof typeof CupoState

export const FilterSectionType = {
  FEATURED: 'FEATURED',
  PRICE_SELECTION: 'PRICE_SELECTION',
  GENERIC: 'GENERIC',
  CATEGORY_SELECTION: 'CATEGORY_SELECTION',
  SORT_BY: 'SORT_BY',
} as const
export type FilterSectionType = keyof typeof FilterSectionType

export const QuickFilterType = {
  SINGLE_SELECTION: 'SINGLE_SELECTION',
  MULTI_SELECTION: 'MULTI_SELECTION',
} as const
export type QuickFilterType = keyof typeof QuickFilterType

export const QuickFilterStoreType = {
  CATEGORIES: 'CATEGORIES',
  SORT_BY: 'SORT_BY',
  BUY_WITH_PSE: 'BUY_WITH_PSE',
} as const
export type QuickFilterStoreType = keyof typeof QuickFilterStoreType

export const CategoryLevelName = {
  DEPARTMENT: 'Department',
  CATEGORY: 'Category',
  SUBCATEGORY: 'Subcategory',
} as const
export type CategoryLevelName = (typeof CategoryLevelName)[keyof typeof CategoryLevelName]

/** Where somebody changed the filters. */
export const GlobalFilterSourceType = {
  QUICK_CHIP_FACET: 'QUICK_CHIP_FACET',
  QUICK_CHIP_TOGGLE: 'QUICK_CHIP_TOGGLE',
  MAIN_BUTTON: 'MAIN_BUTTON',
  MODAL_FOOTER: 'MODAL_FOOTER',
} as const
export type GlobalFilterSourceType = keyof typeof GlobalFilterSourceType

export const CategoryFilterKeyMap = {
  [FilterKey.FIRST_LEVEL_CATEGORY]: CategoryLevelName.DEPARTMENT,
  [FilterKey.SECOND_LEVEL_CATEGORY]: CategoryLevelName.CATEGORY,
  [FilterKey.THIRD_LEVEL_CATEGORY]: CategoryLevelName.SUBCATEGORY,
} as const
