import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { useFetchQuickFilters } from '../data/queries'
import { useAppliedSearch } from '../filters/useAppliedSearch'
import { ChipsFrame } from './ChipsFrame'
import { QuickFiltersRow } from './QuickFiltersRow'

/** Above products: what is filtered most, and the way to all filters. */
export function QuickFilters() {
  const { searchTerm, searchFiltersToQuery, productSort } = useAppliedSearch()
  const { data, isPending } = useFetchQuickFilters({
    input: { term: searchTerm, filters: searchFiltersToQuery, sort: productSort },
  })
  if (isPending) return <QuickFiltersUIStates.LoadingState />
  const { length } = searchFiltersToQuery
  if (!data && length === 0) return <ChipsFrame />
  // What narrows the results can be taken back also when the chips couldn't be read.
  return <QuickFiltersUIStates.OptimalState data={data ?? { countSelectedFilters: length, filters: [] }} />
}

const LoadingState = () => (
  <ChipsFrame>
    {[0, 1, 2, 3].map((index) => (
      <Skeleton key={`skeleton-${index}`} rounded={12} style={{ width: 80, height: 40 }} />
    ))}
  </ChipsFrame>
)

export const QuickFiltersUIStates = { LoadingState, OptimalState: QuickFiltersRow }
