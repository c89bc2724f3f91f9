/*
 * Reports the found stores to analytics when a search has succeeded, including when it found
 * nothing.
 */
import { useEffect, useEffectEvent } from 'react'
import { useMarketplaceAmpliEvents } from '../analytics/useMarketplaceAmpliEvents'
import { useSearch } from '../useSearch'
import { tabComponentNames } from '../vocabulary/search'
import type { useFetchSearchStores } from './useFetchSearchStores'

/** Analytics learns once for each search which stores were found. */
export function useReportStores({ data, isSuccess }: ReturnType<typeof useFetchSearchStores>) {
  const { AMPLI_VIEW_SEARCH_RESULTS } = useMarketplaceAmpliEvents()
  const { searchTermToQuery, searchFiltersToQuery, storeSort } = useSearch()
  // An effect event reads the values of the latest render without making them dependencies.
  // Otherwise each further page would change `data` and report again.
  const report = useEffectEvent(() =>
    AMPLI_VIEW_SEARCH_RESULTS({
      componentName: tabComponentNames.STORES,
      searchedWord: searchTermToQuery,
      isEmpty: data.length === 0,
      allySlugList: data.map(({ slug }) => slug),
      isPreFiltered: searchFiltersToQuery.length > 0,
      appliedFilters: JSON.stringify(searchFiltersToQuery),
    }),
  )
  // Names the search as a string: more pages or a refetch leave it equal, while a new term, filter
  // or sorting changes it.
  const found = isSuccess ? JSON.stringify([searchTermToQuery, searchFiltersToQuery, storeSort]) : undefined
  useEffect(() => {
    if (found) report()
  }, [found])
}
