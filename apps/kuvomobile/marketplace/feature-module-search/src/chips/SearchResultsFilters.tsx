import type { MARKETPLACE_FILTER_SOURCE, SearchFilter } from '@kuvo/shared-state'
import { noFilters } from '../data/filters'
import { useFetchMarketplaceFilters } from '../data/queries'
import { ChipsFrame } from './ChipsFrame'
import { FilterChipSkeleton } from './FilterChipSkeleton'
import { ResultsChips } from './ResultsChips'

interface SearchResultsFiltersProps {
  term: string
  source: MARKETPLACE_FILTER_SOURCE
  filters: SearchFilter[]
}

/** Above the results: a chip for each kind of filter that fits them. */
export function SearchResultsFilters({ term, source, filters }: SearchResultsFiltersProps) {
  const { data, isPending } = useFetchMarketplaceFilters({ term, source, filters, smartMode: true })
  if (isPending) return <SearchResultsFiltersUIStates.LoadingState />
  if (!data && filters.length === 0) return <ChipsFrame />
  // What narrows the results can be taken back also when the chips couldn't be read.
  return <SearchResultsFiltersUIStates.OptimalState data={data ?? noFilters} source={source} />
}

const LoadingState = () => (
  <ChipsFrame>
    {[0, 1, 2].map((index) => (
      <FilterChipSkeleton key={index} />
    ))}
  </ChipsFrame>
)

const SearchResultsFiltersUIStates = { LoadingState, OptimalState: ResultsChips }
