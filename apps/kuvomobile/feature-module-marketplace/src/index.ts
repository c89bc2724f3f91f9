// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { incentivesStore } from './state/incentivesStore'
export { marketplaceStore } from './state/marketplaceStore'
export { searchAndFiltersStore } from './state/searchAndFiltersStore'
