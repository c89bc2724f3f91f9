/*
 * Holds the behaviour of a group's modal: searching, checking values, applying and resetting. The
 * group itself belongs to the caller; the handlers change it through the given setter and derive
 * the selected values from it at each render. A search hides values by marking them, so no
 * selection gets lost.
 */
import { type ComponentRef, type Dispatch, type RefObject, type SetStateAction, useState } from 'react'
import type { TextInput } from 'react-native'
import { useMarketplaceAmpliEvents } from '../../analytics/useMarketplaceAmpliEvents'
import { useAppliedSearch } from '../useAppliedSearch'
import type { FilterValue, GenericFilter } from '../values'

interface GenericModal {
  hideModal?: () => void
  searchInputRef?: RefObject<ComponentRef<typeof TextInput> | null>
  /** The modal's working copy. */
  filters: GenericFilter
  setFilters?: Dispatch<SetStateAction<GenericFilter>>
  onApplyCallback?: () => void
}

export function useFiltersGenericModal({
  hideModal,
  searchInputRef,
  filters,
  setFilters,
  onApplyCallback,
}: GenericModal) {
  const { searchFiltersToQuery } = useAppliedSearch()
  const { AMPLI_SELECT_APPLY_FILTERS, AMPLI_SELECT_CLEAR_FILTER } = useMarketplaceAmpliEvents()
  const [hasInteracted, setHasInteracted] = useState(false)
  // Counts hidden values too, so a search doesn't alter the number.
  const appliedFilters = filters.values.filter(({ selected }) => selected)
  // Builds on the latest group and not on the rendered one. A reset makes two changes in a row,
  // and the second would otherwise undo the first.
  const change = (changed: (value: FilterValue) => FilterValue) =>
    setFilters?.((group) => ({ ...group, values: group.values.map(changed) }))

  function handleOnSearchInputChange(text: string) {
    const wanted = text.toLowerCase()
    // Case doesn't matter, and an empty text is part of any name, so it brings all values back.
    change((value) => ({ ...value, isVisible: value.name.toLowerCase().includes(wanted) }))
    setHasInteracted(true)
  }
  return {
    appliedFilters,
    isAnyFilterApplied: appliedFilters.length > 0,
    hasInteracted,
    setHasInteracted,
    handleOnSearchInputChange,
    // Two sellers may have one name.
    handleOnItemPress({ value: pressed }: FilterValue) {
      change((value) => (value.value === pressed ? { ...value, selected: !value.selected } : value))
      setHasInteracted(true)
    },
    handleOnApplyPress() {
      hideModal?.()
      onApplyCallback?.()
      AMPLI_SELECT_APPLY_FILTERS({ screenName: 'SMART_FILTERS', filteredValue: searchFiltersToQuery })
    },
    handleOnResetPress() {
      AMPLI_SELECT_CLEAR_FILTER()
      change((value) => ({ ...value, selected: false }))
      // Without a search field nothing was hidden. Otherwise the marks and the field's own text
      // are cleared separately.
      if (searchInputRef?.current) {
        handleOnSearchInputChange('')
        searchInputRef.current.clear()
      }
      // Has to come last, since the search handler above sets it to true.
      setHasInteracted(false)
    },
  }
}
