import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'
import { MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'
import { QuickFilters } from '../chips/QuickFilters'
import { QuickFiltersStore } from '../chips/QuickFiltersStore'
import { SearchResultsFilters } from '../chips/SearchResultsFilters'
import { useSearch } from '../useSearch'

/** Above the results: what narrows them. */
export function FilterRow({ source }: { source: MARKETPLACE_FILTER_SOURCE }) {
  const hasGlobalFilters = useClientToggle(SHOP_FEATURE_TOGGLES.GLOBAL_FILTERS_RELEASE)
  const { searchTerm, searchFiltersToQuery } = useSearch()
  const search = { term: searchTerm, source, filters: searchFiltersToQuery }
  if (!hasGlobalFilters) return <SearchResultsFilters {...search} />
  return source === MARKETPLACE_FILTER_SOURCE.STORE ? <QuickFiltersStore {...search} /> : <QuickFilters />
}
