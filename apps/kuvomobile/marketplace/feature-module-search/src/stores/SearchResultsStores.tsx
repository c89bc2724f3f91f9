/*
 * Chooses what the stores tab shows for the current search. One query result feeds both the
 * analytics report and the choice of state: found rows win over an error, and an error wins over
 * emptiness.
 */
import { useSearch } from '../useSearch'
import { EmptyState } from './states/EmptyState'
import { ErrorState } from './states/ErrorState'
import { LoadingState } from './states/LoadingState'
import { OptimalState } from './states/OptimalState'
import { useFetchSearchStores } from './useFetchSearchStores'
import { useReportStores } from './useReportStores'

export const SearchResultsProductsUIStates = { EmptyState, ErrorState, LoadingState, OptimalState }

/** The stores that a search has found. */
export function SearchResultsStores() {
  const { searchTermToQuery, searchFiltersToQuery, storeSort } = useSearch()
  // The query runs on the submitted term, not on the one being typed.
  const stores = useFetchSearchStores({ term: searchTermToQuery, sort: storeSort, filters: searchFiltersToQuery })
  useReportStores(stores)
  const UI = SearchResultsProductsUIStates
  // A further page that failed leaves those before it.
  if (stores.data.length > 0) {
    return <UI.OptimalState data={stores.data} fetchSearchStoresHookValues={stores} enableMerchantVerified />
  }
  if (stores.isError) return <UI.ErrorState refetch={stores.refetch} />
  // Success without rows means that nothing was found; neither success nor error means that the
  // first answer is still awaited.
  return stores.isSuccess ? <UI.EmptyState /> : <UI.LoadingState />
}
