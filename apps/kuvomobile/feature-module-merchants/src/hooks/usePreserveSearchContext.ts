import { SEARCH_AND_FILTERS_ACTIONS, type SharedState } from '@kuvo/shared-state'
import { useEffect, useState } from 'react'
import { useDispatch, useStore } from 'react-redux'

/**
 * What somebody searched for before they came here is there again when they leave. A search that begins on the page
 * clears the terms itself, once the results beneath have put theirs by.
 */
export function usePreserveSearchContext() {
  const dispatch = useDispatch()
  const store = useStore<SharedState>()
  const [{ searchAndFilters, auth }] = useState(() => store.getState())
  useEffect(
    () => () => {
      // A logout closes the page too, and the next person searches for something else.
      if (store.getState().auth.id !== auth.id) return
      const { searchTerm, searchTermToQuery } = searchAndFilters
      dispatch(SEARCH_AND_FILTERS_ACTIONS.restoreSearchTerms(searchTerm, searchTermToQuery))
    },
    [dispatch, store, searchAndFilters, auth],
  )
}
