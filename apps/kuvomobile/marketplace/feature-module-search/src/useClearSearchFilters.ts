/*
 * Resets the shared search state to its defaults, for starting a search that inherits nothing from
 * the last one.
 */
import { MARKETPLACE_FILTER_SOURCE, PRODUCT_SORTING_OPTIONS, SEARCH_AND_FILTERS_ACTIONS } from '@kuvo/shared-state'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'

const {
  setFiltersSource,
  setLendingProduct,
  setProductSort,
  setSearchFiltersToQuery,
  setSearchTerm,
  setSearchTermToQuery,
  setSellerName,
} = SEARCH_AND_FILTERS_ACTIONS

/** Begins the search anew. What stores are sorted by, and what was searched before, stays. */
export function useClearSearchFilters() {
  const dispatch = useDispatch()
  // Stable across renders, which `useOpenedSearch` needs because its opening effect depends on it.
  const clearSearchFilters = useCallback(
    ({ keepSearchTerm = false }: { keepSearchTerm?: boolean } = {}) => {
      dispatch(setSellerName(''))
      // With `keepSearchTerm` both the shown and the queried term stay, while filters, seller,
      // lending product, source and product sorting are reset all the same.
      if (!keepSearchTerm) {
        dispatch(setSearchTerm(''))
        dispatch(setSearchTermToQuery(''))
      }
      dispatch(setSearchFiltersToQuery([]))
      dispatch(setLendingProduct(''))
      dispatch(setFiltersSource(MARKETPLACE_FILTER_SOURCE.ALL))
      dispatch(setProductSort(PRODUCT_SORTING_OPTIONS.RELEVANCE_DESC))
    },
    [dispatch],
  )
  return { clearSearchFilters }
}
