import { SEARCH_AND_FILTERS_ACTIONS, type SearchAndFiltersState, type SearchFilter } from '@kuvo/shared-state'
import { useDispatch, useSelector } from 'react-redux'
import { lendingProductOf } from './creditPrices'
import { useLendingData } from './LendingDataContext'

interface Others {
  productSort?: SearchAndFiltersState['productSort']
}

/** What the results show now, and how another choice of filters takes its place. */
export function useAppliedSearch() {
  const dispatch = useDispatch()
  const lendingData = useLendingData()
  const search = useSelector((state: { searchAndFilters: SearchAndFiltersState }) => state.searchAndFilters)
  return {
    ...search,
    apply(filters: SearchFilter[], { productSort }: Others = {}) {
      dispatch(SEARCH_AND_FILTERS_ACTIONS.setSearchFiltersToQuery(filters))
      // The results are called after the credit only while it limits them.
      dispatch(SEARCH_AND_FILTERS_ACTIONS.setLendingProduct(lendingProductOf(filters, lendingData)))
      if (productSort) dispatch(SEARCH_AND_FILTERS_ACTIONS.setProductSort(productSort))
    },
  }
}
