import { PRODUCT_SORTING_OPTIONS, SEARCH_AND_FILTERS_ACTIONS } from '@kuvo/shared-state'
import { Select } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { useMarketplaceAmpliEvents } from '../analytics/useMarketplaceAmpliEvents'
import { useSearch } from '../useSearch'
import { sortingOptionLabels, tabComponentNames } from '../vocabulary/search'

const options = Object.values(PRODUCT_SORTING_OPTIONS)

const isProductSort = (value: unknown): value is PRODUCT_SORTING_OPTIONS => options.some((option) => option === value)

export function ProductSort() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.products.sort' })
  const dispatch = useDispatch()
  const { productSort } = useSearch()
  const { AMPLI_SELECT_SORT_CONDITION } = useMarketplaceAmpliEvents()

  function handleSortValueChange(value: string | null) {
    if (!isProductSort(value)) return
    AMPLI_SELECT_SORT_CONDITION({
      componentName: tabComponentNames.PRODUCTS,
      sortBy: sortingOptionLabels[productSort],
    })
    dispatch(SEARCH_AND_FILTERS_ACTIONS.setProductSort(value))
  }

  return (
    <Select
      triggerVariant="button"
      leftIcon="sort-ascending"
      label={t('title')}
      items={options.map((value) => ({ value, label: t(value) }))}
      value={productSort}
      onValueChange={handleSortValueChange}
    />
  )
}
