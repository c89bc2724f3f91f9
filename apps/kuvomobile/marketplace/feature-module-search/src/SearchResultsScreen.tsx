import type { LendingData } from '@kuvo/shared-state'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { SearchResultsScreenContent } from './SearchResultsScreenContent'
import { useOpenedSearch } from './useOpenedSearch'
import { KeptSearchContext } from './useSearch'

/** The search, from the first letter to what was found. */
export function SearchResultsScreen({ lendingData }: { lendingData: Partial<LendingData> }) {
  const { count, kept, isSearching } = useOpenedSearch(useKuvoRoute<object | undefined>().params)
  if (count === 0) return null
  return (
    <KeptSearchContext value={kept}>
      <SearchResultsScreenContent key={count} lendingData={lendingData} isSearching={isSearching} />
    </KeptSearchContext>
  )
}
