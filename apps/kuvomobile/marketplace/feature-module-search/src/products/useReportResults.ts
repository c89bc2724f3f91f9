import { SEARCH_AND_FILTERS_ACTIONS as actions } from '@kuvo/shared-state'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { useMarketplaceAmpliEvents } from '../analytics/useMarketplaceAmpliEvents'
import { useContextSearchData } from '../context/useContextSearchData'
import { useSearch } from '../useSearch'
import { tabComponentNames } from '../vocabulary/search'
import type { useFetchSearchProducts } from './useFetchSearchProducts'

/** The context that limits nothing. */
const EVERYWHERE = 'KUVO'

/** Once for each search: analytics learns what was found, and the next search what it can be limited to. */
export function useReportResults({ data, queryKey, isPlaceholderData }: ReturnType<typeof useFetchSearchProducts>) {
  const dispatch = useDispatch()
  const { AMPLI_VIEW_SEARCH_RESULTS } = useMarketplaceAmpliEvents()
  const { selectedContext, useContextSearch } = useContextSearchData()
  const { searchTermToQuery, searchFiltersToQuery, searchContext } = useSearch()

  const report = useEffectEvent(() => {
    if (!data) return
    const { hits, searchContext: options } = data
    AMPLI_VIEW_SEARCH_RESULTS({
      componentName: tabComponentNames.PRODUCTS,
      searchedWord: searchTermToQuery,
      isEmpty: hits.length === 0,
      productNameList: hits.map(({ items }) => items[0]?.completeName ?? ''),
      allySlugList: hits.map(({ items }) => items[0]?.store?.slug ?? ''),
      isPreFiltered: searchFiltersToQuery.length > 0,
      appliedFilters: JSON.stringify(searchFiltersToQuery),
      useContextSearch,
      contextSearchName: selectedContext?.name,
    })
    dispatch(actions.setSearchContextOptions(options))
    if (options.some(({ name }) => name === searchContext.selectedOptionName)) return
    const everywhere = options.find(({ sourceType }) => sourceType === EVERYWHERE)
    dispatch(actions.setSearchContextSelectedOptionName(everywhere?.name ?? null))
  })
  const found = data && !isPlaceholderData ? JSON.stringify(queryKey) : undefined
  useEffect(() => {
    if (found) report()
  }, [found])
}
