import { type MARKETPLACE_FILTER_SOURCE, SEARCH_AND_FILTERS_ACTIONS } from '@kuvo/shared-state'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { PrimaryChip } from '../filters/categories/ChipsRow'
import { categoriesIn, isSameChoice } from '../filters/categories/categorySteps'
import { chosenPriceIn, limitsOf } from '../filters/creditPrices'
import { useLendingData } from '../filters/LendingDataContext'
import { FiltersModals } from '../filters/modal/FiltersModals'
import { useFilterModal, useGroupModal } from '../filters/modal/useGroupModal'
import { sources } from '../filters/sources'
import { isOn, toggled } from '../filters/toggles'
import { useAppliedSearch } from '../filters/useAppliedSearch'
import type { FilterCategory, GenericFilter, PriceRange } from '../filters/values'
import { useChipCategories, useChipGeneric, useChipPrice } from './dispatchers'
import { FilterChip } from './FilterChip'

type ChipGenericToggleProps = Omit<ComponentProps<typeof PrimaryChip>, 'children'> & { filter: GenericFilter }

export function ChipGenericToggle({ filter, ...rest }: ChipGenericToggleProps) {
  const { searchFiltersToQuery } = useAppliedSearch()
  const { dispatchFiltersToStore } = useChipGeneric()
  const isActive = isOn(filter)
  return (
    <PrimaryChip
      aria-selected={isActive}
      colorScheme={isActive ? 'primary' : 'neutral_strong'}
      variant={isActive ? 'outline' : 'filled'}
      onPress={() => dispatchFiltersToStore({ genericFilter: toggled(filter), searchFiltersToQuery })}
      {...rest}
      style={{ minHeight: 40 }}
    >
      {filter.name}
    </PrimaryChip>
  )
}

export function ChipGeneric({ filter }: { filter: GenericFilter }) {
  const { searchFiltersToQuery } = useAppliedSearch()
  const { dispatchFiltersToStore } = useChipGeneric()
  const open = useGroupModal()
  return (
    <FilterChip
      label={filter.name}
      count={filter.values.filter(({ selected }) => selected).length}
      onPress={() => open(filter, (genericFilter) => dispatchFiltersToStore({ genericFilter, searchFiltersToQuery }))}
    />
  )
}

interface ChipCategoriesProps {
  categories: FilterCategory[]
  source: MARKETPLACE_FILTER_SOURCE
}

export function ChipCategories({ categories, source }: ChipCategoriesProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.categories' })
  const { searchFiltersToQuery } = useAppliedSearch()
  const { dispatchCategoriesToStore } = useChipCategories()
  const { show, hideModal } = useFilterModal()
  const selectedCategories = categoriesIn(searchFiltersToQuery, categories)
  const open = () =>
    show(
      <FiltersModals.Categories
        source={source}
        categories={categories}
        selectedCategories={selectedCategories}
        hideModal={hideModal}
        onApply={(chosen) => {
          if (isSameChoice(chosen, selectedCategories)) return
          dispatchCategoriesToStore({ selectedCategories: chosen, searchFiltersToQuery })
        }}
      />,
    )
  return <FilterChip label={t('title')} count={selectedCategories.length} onPress={open} />
}

export function ChipPrice({ priceRange }: { priceRange: PriceRange }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.price' })
  const { searchFiltersToQuery, lendingProduct } = useAppliedSearch()
  const lendingData = useLendingData()
  const { dispatchPriceToStore, dispatchPriceOptionToStore } = useChipPrice()
  const { show, hideModal } = useFilterModal()
  const { from, to } = chosenPriceIn(searchFiltersToQuery)
  const open = () =>
    show(
      <FiltersModals.Price
        priceRange={priceRange}
        priceOption={lendingProduct || 'range'}
        lendingData={lendingData}
        hideModal={hideModal}
        onApply={(price, option) => {
          dispatchPriceToStore({ selectedPrice: limitsOf(price, option), searchFiltersToQuery })
          dispatchPriceOptionToStore(option)
        }}
      />,
    )
  return <FilterChip label={t('title')} count={from === undefined && to === undefined ? 0 : 1} onPress={open} />
}

export function ChipSource() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.button-group' })
  const dispatch = useDispatch()
  const { filtersSource } = useAppliedSearch()
  const { show, hideModal } = useFilterModal()
  const open = () =>
    show(
      <FiltersModals.Source
        source={filtersSource}
        hideModal={hideModal}
        onApply={(source) => dispatch(SEARCH_AND_FILTERS_ACTIONS.setFiltersSource(source))}
      />,
    )
  const { label } = sources.find(({ value }) => value === filtersSource) ?? sources[0]
  return <FilterChip label={t(label)} onPress={open} />
}
