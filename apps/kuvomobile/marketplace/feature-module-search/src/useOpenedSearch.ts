/*
 * Lets several results pages on the navigation stack take turns with the one search in the Redux
 * store. The page that opens or gains focus takes over: the previous holder saves a copy of the
 * search, and a returning page writes its own copy back. New parameters start a new search, while
 * merely coming back doesn't.
 */
import { SEARCH_AND_FILTERS_ACTIONS as actions, type SearchAndFiltersState } from '@kuvo/shared-state'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useStore } from 'react-redux'
import { openedWith } from './openedWith'
import { useClearSearchFilters } from './useClearSearchFilters'

/**
 * Turns a saved search back into store updates. A field without an action here isn't restored when
 * a page returns.
 */
const actionsFor = (search: SearchAndFiltersState) => [
  actions.setSearchTerm(search.searchTerm),
  actions.setSearchTermToQuery(search.searchTermToQuery),
  actions.setSearchFiltersToQuery(search.searchFiltersToQuery),
  actions.setFiltersSource(search.filtersSource),
  actions.setSellerName(search.sellerName),
  actions.setLendingProduct(search.lendingProduct),
  actions.setProductSort(search.productSort),
  actions.setStoreSort(search.storeSort),
  actions.setIsSearchListVisible(search.isSearchListVisible),
  actions.setSearchContextOptions(search.searchContext.options),
  actions.setSearchContextSelectedOptionName(search.searchContext.selectedOptionName),
]

type Page = { leave: () => void }

/** The store holds one search. Where several pages of results lie on each other, this one has it. */
let holder: Page | undefined

/**
 * Begins the search that the screen was opened with: once, not at every return. `count` tells the openings apart.
 * `kept` is what a page goes on showing while another one above it searches for something else.
 */
export function useOpenedSearch(params: unknown) {
  const store = useStore<{ searchAndFilters: SearchAndFiltersState }>()
  const { clearSearchFilters } = useClearSearchFilters()
  const [kept, setKept] = useState<SearchAndFiltersState>()
  const [opening, setOpening] = useState({ count: 0, isSearching: false })
  // Wrapped in an object, so that "nothing applied yet" differs from "opened with undefined".
  const applied = useRef<{ params: unknown }>(undefined)
  // The copy is held twice: the ref can be read at once in `takeOver`, and the state makes the
  // covered page render with it.
  const left = useRef<SearchAndFiltersState>(undefined)
  const [page] = useState<Page>(() => ({
    leave() {
      left.current = store.getState().searchAndFilters
      setKept(left.current)
    },
  }))

  const takeOver = useCallback(() => {
    // Opening and focus both call this, so a page that already holds the search must not be
    // touched again.
    if (holder === page) return
    // The other page has to save before anything is dispatched, or its copy would contain this
    // page's search.
    holder?.leave()
    holder = page
    if (left.current) for (const action of actionsFor(left.current)) store.dispatch(action)
    left.current = undefined
    setKept(undefined)
  }, [page, store])

  // Runs before painting, so the previous search isn't shown first. Parameters are compared by
  // identity, and undefined ones count only at the first opening.
  useLayoutEffect(() => {
    if (applied.current && (applied.current.params === params || params === undefined)) return
    applied.current = { params }
    takeOver()
    const search = openedWith(params)
    if (!search.isKept) {
      // Clearing has to come first, since it would wipe the term, filters, source and seller set
      // after it.
      clearSearchFilters()
      store.dispatch(actions.setSearchTerm(search.term))
      store.dispatch(actions.setSearchTermToQuery(search.term))
      store.dispatch(actions.setSearchFiltersToQuery(search.filters))
      store.dispatch(actions.setFiltersSource(search.filtersSource))
      store.dispatch(actions.setSellerName(search.sellerName))
    }
    store.dispatch(actions.setIsSearchListVisible({ isVisible: search.isListVisible, type: search.type }))
    // Counts up even when the search was kept, so each opening can be told from the last.
    setOpening(({ count }) => ({ count: count + 1, isSearching: search.isSearching }))
  }, [params, store, clearSearchFilters, takeOver])

  useFocusEffect(takeOver)
  useEffect(
    () => () => {
      // Gives up the search only if this page still has it; a page that took over in the meantime
      // keeps it.
      if (holder === page) holder = undefined
    },
    [page],
  )
  return { ...opening, kept }
}
