import { MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'

/** What can be searched, in the order in which it is offered. */
export const sources = [
  { value: MARKETPLACE_FILTER_SOURCE.ALL, label: 'all' },
  { value: MARKETPLACE_FILTER_SOURCE.PRODUCT, label: 'marketplace' },
  { value: MARKETPLACE_FILTER_SOURCE.STORE, label: 'stores' },
] as const
