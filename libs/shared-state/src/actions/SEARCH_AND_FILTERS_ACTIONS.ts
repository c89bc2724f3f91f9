import type { SearchAndFiltersState as State } from '../slices/searchAndFilters'

export const SEARCH_AND_FILTERS_ACTIONS = {
  setLendingData: (lendingData: State['lendingData']) => ({
    type: 'searchAndFilters/setLendingData',
    payload: { lendingData },
  }),
  setLendingProduct: (lendingProduct: State['lendingProduct']) => ({
    type: 'searchAndFilters/setLendingProduct',
    payload: { lendingProduct },
  }),
  setIsSearchListVisible: (isSearchListVisible: State['isSearchListVisible']) => ({
    type: 'searchAndFilters/setIsSearchListVisible',
    payload: { isSearchListVisible },
  }),
  setSearchTerm: (searchTerm: State['searchTerm']) => ({
    type: 'searchAndFilters/setSearchTerm',
    payload: { searchTerm },
  }),
  setSearchTermToQuery: (searchTermToQuery: State['searchTermToQuery']) => ({
    type: 'searchAndFilters/setSearchTermToQuery',
    payload: { searchTermToQuery },
  }),
  setSellerName: (sellerName: State['sellerName']) => ({
    type: 'searchAndFilters/setSellerName',
    payload: { sellerName },
  }),
  setSearchFiltersToQuery: (searchFiltersToQuery: State['searchFiltersToQuery']) => ({
    type: 'searchAndFilters/setSearchFiltersToQuery',
    payload: { searchFiltersToQuery },
  }),
  setFiltersSource: (filtersSource: State['filtersSource']) => ({
    type: 'searchAndFilters/setFiltersSource',
    payload: { filtersSource },
  }),
  setSearchHistory: (searchHistory: State['searchHistory']) => ({
    type: 'searchAndFilters/setSearchHistory',
    payload: { searchHistory },
  }),
  setProductSort: (productSort: State['productSort']) => ({
    type: 'searchAndFilters/setProductSort',
    payload: { productSort },
  }),
  setStoreSort: (storeSort: State['storeSort']) => ({ type: 'searchAndFilters/setStoreSort', payload: { storeSort } }),
  setSearchContextOptions: (options: State['searchContext']['options']) => ({
    type: 'searchAndFilters/setSearchContextOptions',
    payload: { options },
  }),
  setSearchContextSelectedOptionName: (selectedOptionName: State['searchContext']['selectedOptionName']) => ({
    type: 'searchAndFilters/setSearchContextSelectedOptionName',
    payload: { selectedOptionName },
  }),
  setIsToggleFilterApplied: (isToggleFilterApplied: State['isToggleFilterApplied']) => ({
    type: 'searchAndFilters/setIsToggleFilterApplied',
    payload: { isToggleFilterApplied },
  }),
  resetSearchTerms: () => ({ type: 'searchAndFilters/resetSearchTerms' }),
  restoreSearchTerms: (searchTerm: State['searchTerm'], searchTermToQuery: State['searchTermToQuery']) => ({
    type: 'searchAndFilters/restoreSearchTerms',
    payload: { searchTerm, searchTermToQuery },
  }),
}
