/*
 * Drives the search screen: the text field, the list of suggestions and the switch to the results.
 * Typed text stays a local draft until it is submitted or something in the list is pressed; then
 * the term, filters and source go to the Redux store and the results are shown. Going back from
 * the list returns to the earlier results if there are any, and otherwise leaves by the usual way
 * back.
 */
import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientToggle, useSystemBack } from '@kuvo/shared-hooks'
import { SEARCH_AND_FILTERS_ACTIONS as actions, MARKETPLACE_FILTER_SOURCE, type SearchFilter } from '@kuvo/shared-state'
import { useWayBack } from '@kuvo/util-navigation'
import { type ComponentRef, useEffect, useRef, useState } from 'react'
import { Keyboard, type TextInput } from 'react-native'
import { useDispatch } from 'react-redux'
import { useMarketplaceAmpliEvents } from './analytics/useMarketplaceAmpliEvents'
import { useContextSearchData } from './context/useContextSearchData'
import { MarketplaceModuleStorage } from './start/MarketplaceModuleStorage'
import { useSearch } from './useSearch'
import { SEARCH_SECTION_NAME, type SearchTermPressParams } from './vocabulary/search'

const { ALL, PRODUCT, STORE } = MARKETPLACE_FILTER_SOURCE

/** From what is typed or pressed to a search. */
export function useSearchResultsScreenContent() {
  const dispatch = useDispatch()
  const wayBack = useWayBack()
  const { AMPLI_SELECT_SEARCH_TERM } = useMarketplaceAmpliEvents()
  const { selectedContext } = useContextSearchData()
  const hasGlobalFilters = useClientToggle(SHOP_FEATURE_TOGGLES.GLOBAL_FILTERS_RELEASE)
  const { searchTerm, isSearchListVisible } = useSearch()
  const { isVisible, type: lastType } = isSearchListVisible

  const inputRef = useRef<ComponentRef<typeof TextInput>>(null)
  /** What is typed, until it is searched for. */
  const [draft, setDraft] = useState<string>()
  // An empty draft counts as typed text, so a cleared field stays empty; only an undefined draft
  // falls back to the term last searched for.
  const typed = draft ?? searchTerm
  const [searchHistory, setSearchHistory] = useState<string[]>([])
  // Read from storage once on mounting; later changes come through `setSearchHistory`.
  useEffect(() => {
    void MarketplaceModuleStorage.getSearchHistoryFromStorage().then(setSearchHistory)
  }, [])

  /** Whoever only looks at the field finds their results where they left them. */
  const [hasResults, setHasResults] = useState(!isVisible)
  // Setting state while rendering makes React render again at once, before the children. The
  // condition stops it after one round, and the value never returns to false.
  if (!isVisible && !hasResults) setHasResults(true)

  /** Each search begins its results anew, on the tab that it is for. */
  const [searchCount, setSearchCount] = useState(0)

  // Without a type the last one is kept, so opening the list doesn't forget which tab the results
  // were on.
  const showList = (isShown: boolean, type = lastType) =>
    dispatch(actions.setIsSearchListVisible({ isVisible: isShown, type }))

  // Dropping the draft makes the field show the stored search term again.
  function showResults(type: 'products' | 'stores') {
    setDraft(undefined)
    showList(false, type)
  }

  /** With the last search's filters goes what its results were called after. */
  function applyAnew(filters: SearchFilter[]) {
    // The updater form counts correctly even when called from an older render, as can happen after
    // an `await`.
    setSearchCount((count) => count + 1)
    dispatch(actions.setSearchFiltersToQuery(filters))
    dispatch(actions.setSellerName(''))
    dispatch(actions.setLendingProduct(''))
  }

  // When the term is to be saved, the search starts only after the history was written; otherwise
  // there is nothing to wait for.
  async function onSearchTermPress({ searchTermPressed, saveInSearchHistory = false, type }: SearchTermPressParams) {
    Keyboard.dismiss()
    if (saveInSearchHistory) setSearchHistory(await MarketplaceModuleStorage.addSearchTerm(searchTermPressed))
    // With global filters on, or without a type, the source is ALL. With them off, 'stores' gives
    // STORE and 'products' gives PRODUCT.
    const source = hasGlobalFilters || !type ? ALL : type === 'stores' ? STORE : PRODUCT
    dispatch(actions.setFiltersSource(source))
    dispatch(actions.setSearchTerm(searchTermPressed))
    showResults(type ?? 'products')
    dispatch(actions.setSearchTermToQuery(searchTermPressed))
    // The selected context's filters replace those of the last search; without a context the list
    // is empty. Only key and value are taken over.
    const filters = selectedContext?.criteria?.filters ?? []
    applyAnew(filters.map(({ key, value }) => ({ key, value })))
  }

  // Unlike a pressed term, a category brings its own filters, ignores the selected context, shows
  // products and isn't saved in the history.
  async function onCategoryPress({ searchTermPressed, filters = [] }: SearchTermPressParams) {
    Keyboard.dismiss()
    dispatch(actions.setFiltersSource(ALL))
    dispatch(actions.setSearchTerm(searchTermPressed))
    showResults('products')
    dispatch(actions.setSearchTermToQuery(searchTermPressed))
    applyAnew(filters)
  }

  function onPressItem() {
    // Surrounding spaces are cut, and a field with nothing else neither reports nor searches.
    const term = typed.trim()
    if (!term) return
    AMPLI_SELECT_SEARCH_TERM({ componentName: SEARCH_SECTION_NAME.USER_INPUT, searchTerm: term })
    void onSearchTermPress({ searchTermPressed: term, saveInSearchHistory: true })
  }

  // Returns true when it closed the list in favour of the results, and false when the list is
  // closed already or no results lie behind it. The system's back and the bar's back button share
  // it.
  function backToResults() {
    if (!isVisible || !hasResults) return false
    Keyboard.dismiss()
    showResults(lastType)
    return true
  }
  useSystemBack(backToResults)

  return {
    bar: {
      inputRef,
      value: typed,
      onChangeText: setDraft,
      // Focusing only opens the list; the stored search and its results stay as they are.
      onFocus: () => showList(true),
      onSubmit: onPressItem,
      // Clearing empties the draft but not the stored term, and keeps the user in the field to
      // type on.
      onClear() {
        setDraft('')
        inputRef.current?.focus()
      },
      onBack: isVisible && hasResults ? () => void backToResults() : wayBack,
    },
    list: { typed, searchHistory, updateSearchHistory: setSearchHistory, onSearchTermPress, onCategoryPress },
    isListVisible: isVisible,
    hasResults,
    resultsType: lastType,
    searchCount,
  }
}
