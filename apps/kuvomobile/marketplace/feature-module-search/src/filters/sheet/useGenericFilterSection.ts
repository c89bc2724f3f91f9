import { useState } from 'react'
import type { FilterValue } from '../values'
import type { ChangeList } from './changeList'

const FIRST_FEW = 8

interface GenericFilterSection {
  values?: readonly FilterValue[] | null
  filterKey: string
  onFiltersChange: (changes: ChangeList) => void
  searchTerm: string
  setSearchTerm: (text: string) => void
}

export function useGenericFilterSection({
  values,
  filterKey,
  onFiltersChange,
  searchTerm,
  setSearchTerm,
}: GenericFilterSection) {
  const [showAll, setShowAll] = useState(false)
  const all = values ?? []
  const selectedValues = all.flatMap(({ value, selected }) => (selected ? [value] : []))
  const matching = all.filter(({ name }) => name.toLowerCase().includes(searchTerm.toLowerCase()))
  const hasSearchTerm = searchTerm !== ''
  const visibleValues = showAll || hasSearchTerm ? matching : matching.slice(0, FIRST_FEW)
  return {
    searchTerm,
    setSearchTerm,
    showAll,
    visibleValues,
    hasMoreItems: matching.length > FIRST_FEW,
    selectedValues,
    hasSearchTerm,
    hasNoResults: hasSearchTerm && visibleValues.length === 0,
    toggleShowAll: () => setShowAll(!showAll),
    handleClearSearch: () => setSearchTerm(''),
    handleCheckboxChange(value: string, isChecked: boolean) {
      const others = selectedValues.filter((other) => other !== value)
      const chosen = isChecked ? [...others, value] : others
      onFiltersChange((chosen.length > 0 ? chosen : ['']).map((value) => ({ key: filterKey, value })))
    },
  }
}
