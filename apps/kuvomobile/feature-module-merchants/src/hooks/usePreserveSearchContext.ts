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
  const [{ searchTerm, searchTermToQuery }] = useState(() => store.getState().searchAndFilters)
  useEffect(
    () => () => void dispatch(SEARCH_AND_FILTERS_ACTIONS.restoreSearchTerms(searchTerm, searchTermToQuery)),
    [dispatch, searchTerm, searchTermToQuery],
  )
}
