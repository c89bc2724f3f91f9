import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'
import type { SearchAndFiltersState } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'

/** What the search is limited to, if it can be limited at all. */
export function useContextSearchData() {
  const searchContext = useSelector(
    (state: { searchAndFilters: SearchAndFiltersState }) => state.searchAndFilters.searchContext,
  )
  const isSearchContextSelectorEnabled = useClientToggle(SHOP_FEATURE_TOGGLES.SEARCH_CONTEXT_RELEASE)
  const { options, selectedOptionName } = searchContext
  const selectedContext = isSearchContextSelectorEnabled
    ? options.find(({ name }) => name === selectedOptionName)
    : undefined
  return {
    searchContext,
    selectedContext,
    useContextSearch: isSearchContextSelectorEnabled ? selectedContext !== undefined : undefined,
    isSearchContextSelectorEnabled,
    showSearchContextSelector: isSearchContextSelectorEnabled && options.length > 0,
  }
}
