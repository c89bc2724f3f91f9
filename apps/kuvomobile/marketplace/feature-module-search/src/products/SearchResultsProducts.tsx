import { makeStyles } from '@kuvo/ui-theme'
import { memo, type ReactNode } from 'react'
import { View } from 'react-native'
import { useSearch } from '../useSearch'
import { EmptyState } from './states/EmptyState'
import { ErrorState } from './states/ErrorState'
import { LoadingState } from './states/LoadingState'
import { OptimalState } from './states/OptimalState'
import { useFetchSearchProducts } from './useFetchSearchProducts'
import { useReportResults } from './useReportResults'

export const SearchResultsProductsUIStates = { EmptyState, ErrorState, LoadingState, OptimalState }

/** The products that a search has found. */
export const SearchResultsProducts = memo(function SearchResultsProducts() {
  const { searchTermToQuery, searchFiltersToQuery, productSort } = useSearch()
  const results = useFetchSearchProducts({
    term: searchTermToQuery,
    filters: searchFiltersToQuery,
    sort: productSort,
  })
  useReportResults(results)
  const { data, isPlaceholderData, refetch } = results
  const UI = SearchResultsProductsUIStates
  return (
    <Content>
      {data && data.hits.length > 0 ? (
        <UI.OptimalState results={{ ...results, data }} />
      ) : data && !isPlaceholderData ? (
        <UI.EmptyState />
      ) : results.isError ? (
        <UI.ErrorState refetch={refetch} />
      ) : (
        <UI.LoadingState />
      )}
    </Content>
  )
})

function Content({ children }: { children: ReactNode }) {
  const styles = useStyles()
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>{children}</View>
    </View>
  )
}

const useStyles = makeStyles(() => ({ fill: { flex: 1 } }))
