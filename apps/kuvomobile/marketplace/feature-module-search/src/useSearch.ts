import type { SearchAndFiltersState } from '@kuvo/shared-state'
import { createContext, use } from 'react'
import { useSelector } from 'react-redux'

/** For a page of results that lies below another one: what it shows stays its own. */
export const KeptSearchContext = createContext<SearchAndFiltersState | undefined>(undefined)

/** What is searched for, and how. */
export function useSearch() {
  const current = useSelector(({ searchAndFilters }: { searchAndFilters: SearchAndFiltersState }) => searchAndFilters)
  return use(KeptSearchContext) ?? current
}
