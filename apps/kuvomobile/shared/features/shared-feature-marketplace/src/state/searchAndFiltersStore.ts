import { initialStates, type SearchAndFiltersState as State } from '@kuvo/shared-state'
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** The payload of most of these actions names the one field that they write. */
const write = <Name extends keyof State>(state: State, { payload }: PayloadAction<Pick<State, Name>>) => ({
  ...state,
  ...payload,
})

const searchAndFilters = createSlice({
  name: 'searchAndFilters',
  initialState: initialStates.searchAndFilters,
  reducers: {
    setIsSearchListVisible: write<'isSearchListVisible'>,
    setSearchTerm: write<'searchTerm'>,
    setSearchTermToQuery: write<'searchTermToQuery'>,
    setSearchFiltersToQuery: write<'searchFiltersToQuery'>,
    setSellerName: write<'sellerName'>,
    setFiltersSource: write<'filtersSource'>,
    setSearchHistory: write<'searchHistory'>,
    setProductSort: write<'productSort'>,
    setStoreSort: write<'storeSort'>,
    setLendingData: write<'lendingData'>,
    setLendingProduct: write<'lendingProduct'>,
    setIsToggleFilterApplied: write<'isToggleFilterApplied'>,
    restoreSearchTerms: write<'searchTerm' | 'searchTermToQuery'>,
    resetSearchTerms: (state) => ({ ...state, searchTerm: '', searchTermToQuery: '' }),
    setSearchContextOptions({ searchContext }, { payload }: PayloadAction<Pick<State['searchContext'], 'options'>>) {
      searchContext.options = payload.options
    },
    setSearchContextSelectedOptionName(
      { searchContext },
      { payload }: PayloadAction<Pick<State['searchContext'], 'selectedOptionName'>>,
    ) {
      searchContext.selectedOptionName = payload.selectedOptionName
    },
  },
})

export const searchAndFiltersStore = searchAndFilters.reducer
export const searchAndFiltersActions = searchAndFilters.actions
