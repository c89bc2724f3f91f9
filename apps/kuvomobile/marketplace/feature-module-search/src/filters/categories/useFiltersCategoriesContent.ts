import type { MARKETPLACE_FILTER_SOURCE, SearchAndFiltersState } from '@kuvo/shared-state'
import { useQueryClient } from '@tanstack/react-query'
import { useSelector } from 'react-redux'
import { useFetchMarketplaceFilters } from '../../data/queries'
import { extractCategories } from '../mergeFilters'
import type { FilterCategory } from '../values'
import { mergeMarketplaceCategories, searchForCategoriesInCache } from './categoryLists'

interface Content {
  /** Those of the present answer. */
  data: FilterCategory[]
  source: MARKETPLACE_FILTER_SOURCE
}

/** Without a term all categories can be chosen; with one, those in which something was found. */
export function useFiltersCategoriesContent({ data, source }: Content) {
  const searchTerm = useSelector(
    ({ searchAndFilters }: { searchAndFilters: SearchAndFiltersState }) => searchAndFilters.searchTerm,
  )
  const cached = searchForCategoriesInCache(useQueryClient(), source)
  const whole = useFetchMarketplaceFilters({ source, term: '', filters: [], enabled: cached.length === 0 })
  const known = cached.length > 0 ? cached : (whole.data?.categories ?? [])
  const filteredCategories = searchTerm === '' && known.length > 0 ? mergeMarketplaceCategories(known, data) : data
  return {
    filteredCategories,
    mergedSelectedCategories: ([1, 2, 3] as const).flatMap((level) =>
      extractCategories(filteredCategories, level)
        .filter(({ selected }) => selected)
        .map((category) => (level === 3 ? { ...category, isVisible: false } : category)),
    ),
  }
}
