/*
 * Pairs the sorting values with their translated labels, for the dropdown and the radio buttons
 * alike.
 */
import { STORE_SORTING_OPTIONS } from '@kuvo/shared-state'

/**
 * Each sorting needs an entry: RECOMMENDED, for example, becomes the key
 * `sort-modal.options.recommended`.
 */
const labels = {
  [STORE_SORTING_OPTIONS.RECOMMENDED]: 'recommended',
  [STORE_SORTING_OPTIONS.SCORE_B]: 'best-selling',
  [STORE_SORTING_OPTIONS.STORE_NAME_ASC]: 'alphabetical-asc',
  [STORE_SORTING_OPTIONS.STORE_NAME_DESC]: 'alphabetical-desc',
} as const

/**
 * Derived from `labels`, so a renamed entry changes the accepted keys too.
 */
type LabelKey = `sort-modal.options.${(typeof labels)[keyof typeof labels]}`

/** In the order in which they are offered; `t` looks below `search-results.stores`. */
export const getStoreSortingOptions = (t: (key: LabelKey) => string) =>
  Object.values(STORE_SORTING_OPTIONS).map((sort) => ({ sort, label: t(`sort-modal.options.${labels[sort]}`) }))
