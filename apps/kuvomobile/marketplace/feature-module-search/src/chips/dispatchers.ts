import { SEARCH_AND_FILTERS_ACTIONS, type SearchAndFiltersState, type SearchFilter } from '@kuvo/shared-state'
import { useDispatch } from 'react-redux'
import {
  didCategoryFiltersChangeFromCurrentStore,
  filterGenericKeysFromFilters,
  mergeCategoriesFiltersForStoreDispatch,
  mergeGenericFiltersForStoreDispatch,
  mergePriceFiltersForStoreDispatch,
} from '../filters/mergeFilters'
import { useAppliedSearch } from '../filters/useAppliedSearch'
import type { GenericFilter, LevelledCategory, PriceRange } from '../filters/values'

// What a chip writes is applied at once.

interface Applied {
  searchFiltersToQuery: SearchFilter[]
}

export function useChipCategories() {
  const { apply } = useAppliedSearch()
  return {
    dispatchCategoriesToStore({
      selectedCategories,
      searchFiltersToQuery,
    }: Applied & { selectedCategories: LevelledCategory[] }) {
      const mergedFilters = mergeCategoriesFiltersForStoreDispatch({
        categories: selectedCategories,
        searchFiltersToQuery,
      })
      const isElsewhere = didCategoryFiltersChangeFromCurrentStore({ mergedFilters, searchFiltersToQuery })
      apply(isElsewhere ? filterGenericKeysFromFilters(mergedFilters) : mergedFilters)
    },
  }
}

export function useChipGeneric() {
  const { apply } = useAppliedSearch()
  return {
    dispatchFiltersToStore: (choice: Applied & { genericFilter: GenericFilter }) =>
      apply(mergeGenericFiltersForStoreDispatch(choice)),
  }
}

const lendingProducts: string[] = ['cupo', 'preapproval'] satisfies SearchAndFiltersState['lendingProduct'][]
const isLendingProduct = (option: string): option is SearchAndFiltersState['lendingProduct'] =>
  lendingProducts.includes(option)

export function useChipPrice() {
  const dispatch = useDispatch()
  const { apply } = useAppliedSearch()
  return {
    dispatchPriceToStore: ({ selectedPrice, searchFiltersToQuery }: Applied & { selectedPrice: PriceRange }) =>
      apply(mergePriceFiltersForStoreDispatch({ price: selectedPrice, searchFiltersToQuery })),
    dispatchPriceOptionToStore: (option: string) =>
      dispatch(SEARCH_AND_FILTERS_ACTIONS.setLendingProduct(isLendingProduct(option) ? option : '')),
  }
}
