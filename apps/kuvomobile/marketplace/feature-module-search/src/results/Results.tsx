/*
 * Chooses how results are shown. When the shared filter state names products or stores as its
 * source, that list stands alone; otherwise both sit behind tabs, and `tab` decides which one
 * opens first.
 */
import { MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'
import { SearchResultsProducts } from '../products/SearchResultsProducts'
import { SearchResultsStores } from '../stores/SearchResultsStores'
import { useSearch } from '../useSearch'
import { SearchResultsTabsEnum } from '../vocabulary/search'
import { SearchResultsTabs } from './SearchResultsTabs'

/** What was found: products, stores, or both. */
export function Results({ tab = 'products' }: { tab?: 'products' | 'stores' }) {
  const { filtersSource } = useSearch()
  if (filtersSource === MARKETPLACE_FILTER_SOURCE.PRODUCT) return <SearchResultsProducts />
  if (filtersSource === MARKETPLACE_FILTER_SOURCE.STORE) return <SearchResultsStores />
  const defaultTab = tab === 'products' ? SearchResultsTabsEnum.PRODUCTS : SearchResultsTabsEnum.STORES
  // The tabs read `defaultTab` only on mount, so the key remounts them when it changes.
  return <SearchResultsTabs key={defaultTab} defaultTab={defaultTab} />
}
