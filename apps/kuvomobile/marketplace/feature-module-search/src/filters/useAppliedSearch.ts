import {
  FilterKey,
  SEARCH_AND_FILTERS_ACTIONS,
  type SearchAndFiltersState,
  type SearchFilter,
} from '@kuvo/shared-state'
import { useDispatch } from 'react-redux'
import { useSearch } from '../useSearch'
import { lendingProductOf } from './creditPrices'
import { useLendingData } from './LendingDataContext'

const sellerKeys: string[] = [FilterKey.SELLER_NAME, FilterKey.STORE_SLUG]

const sellersIn = (filters: SearchFilter[]) =>
  JSON.stringify(filters.filter(({ key }) => sellerKeys.includes(key)).map(({ value }) => value))

interface Others {
  productSort?: SearchAndFiltersState['productSort']
}

/** What the results show now, and how another choice of filters takes its place. */
export function useAppliedSearch() {
  const dispatch = useDispatch()
  const lendingData = useLendingData()
  const search = useSearch()
  return {
    ...search,
    apply(filters: SearchFilter[], { productSort }: Others = {}) {
      // The results are called after their seller only while it is the same one.
      if (sellersIn(filters) !== sellersIn(search.searchFiltersToQuery)) {
        dispatch(SEARCH_AND_FILTERS_ACTIONS.setSellerName(''))
      }
      dispatch(SEARCH_AND_FILTERS_ACTIONS.setSearchFiltersToQuery(filters))
      // The results are called after the credit only while it limits them.
      dispatch(SEARCH_AND_FILTERS_ACTIONS.setLendingProduct(lendingProductOf(filters, lendingData)))
      if (productSort) dispatch(SEARCH_AND_FILTERS_ACTIONS.setProductSort(productSort))
    },
  }
}
