/*
 * Lets the user sort the stores from a dropdown. Unlike the radio buttons of `SortByContent`, a
 * selection here needs no confirmation: it is reported and written to the shared search state at
 * once, and comes back as the selected value.
 */
import { SEARCH_AND_FILTERS_ACTIONS, STORE_SORTING_OPTIONS } from '@kuvo/shared-state'
import { Select } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { useMarketplaceAmpliEvents } from '../analytics/useMarketplaceAmpliEvents'
import { useSearch } from '../useSearch'
import { sortingOptionLabels, tabComponentNames } from '../vocabulary/search'
import { getStoreSortingOptions } from './getStoreSortingOptions'

/**
 * Checks at runtime against the enum's values, because the dropdown hands back a plain string or
 * null.
 */
const isStoreSort = (value: unknown): value is STORE_SORTING_OPTIONS =>
  Object.values<unknown>(STORE_SORTING_OPTIONS).includes(value)

export function StoreSort() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.stores' })
  const dispatch = useDispatch()
  const { storeSort } = useSearch()
  const { AMPLI_SELECT_SORT_CONDITION } = useMarketplaceAmpliEvents()

  function handleSortValueChange(value: string | null) {
    // Null or an unknown value ends here, before anything is reported or dispatched, and the
    // current sorting stays.
    if (!isStoreSort(value)) return
    AMPLI_SELECT_SORT_CONDITION({ componentName: tabComponentNames.STORES, sortBy: sortingOptionLabels[storeSort] })
    dispatch(SEARCH_AND_FILTERS_ACTIONS.setStoreSort(value))
  }

  return (
    <Select
      triggerVariant="button"
      triggerLabel={t('optimal.sort-by-label')}
      label={t('sort-modal.title')}
      items={getStoreSortingOptions(t).map(({ sort, label }) => ({ value: sort, label }))}
      value={storeSort}
      onValueChange={handleSortValueChange}
    />
  )
}
