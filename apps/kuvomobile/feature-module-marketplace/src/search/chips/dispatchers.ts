/*
 * Gives the filter chips their writers for the search state. Categories, generic filters and
 * prices are merged with the filters that the caller passes, and the result replaces the whole
 * list in the store. These hooks don't read the store, so a caller with an outdated list would
 * overwrite newer choices.
 */
import { SEARCH_AND_FILTERS_ACTIONS, type SearchAndFiltersState, type SearchFilter } from '@kuvo/shared-state'
import { useDispatch } from 'react-redux'
import {
  didCategoryFiltersChangeFromCurrentStore,
  filterGenericKeysFromFilters,
  mergeCategoriesFiltersForStoreDispatch,
  mergeGenericFiltersForStoreDispatch,
  mergePriceFiltersForStoreDispatch,
} from '../filters/mergeFilters'
import type { GenericFilter, LevelledCategory, PriceRange } from '../filters/values'

// What a chip writes is applied at once.

interface Applied {
  searchFiltersToQuery: SearchFilter[]
}

export function useChipCategories() {
  const dispatch = useDispatch()
  return {
    dispatchCategoriesToStore({
      selectedCategories,
      searchFiltersToQuery,
    }: Applied & { selectedCategories: LevelledCategory[] }) {
      const mergedFilters = mergeCategoriesFiltersForStoreDispatch({
        categories: selectedCategories,
        searchFiltersToQuery,
      })
      // Compares the merged list with the one passed in; only when the categories differ does it
      // go through filterGenericKeysFromFilters before it is stored.
      const isElsewhere = didCategoryFiltersChangeFromCurrentStore({ mergedFilters, searchFiltersToQuery })
      dispatch(
        SEARCH_AND_FILTERS_ACTIONS.setSearchFiltersToQuery(
          isElsewhere ? filterGenericKeysFromFilters(mergedFilters) : mergedFilters,
        ),
      )
    },
  }
}

export function useChipGeneric() {
  const dispatch = useDispatch()
  return {
    dispatchFiltersToStore: (choice: Applied & { genericFilter: GenericFilter }) =>
      dispatch(SEARCH_AND_FILTERS_ACTIONS.setSearchFiltersToQuery(mergeGenericFiltersForStoreDispatch(choice))),
  }
}

/**
 * Typed as plain strings so that includes accepts any option, while satisfies still checks the
 * entries against the state's type.
 */
const lendingProducts: string[] = ['cupo', 'preapproval'] satisfies SearchAndFiltersState['lendingProduct'][]
const isLendingProduct = (option: string): option is SearchAndFiltersState['lendingProduct'] =>
  lendingProducts.includes(option)

export function useChipPrice() {
  const dispatch = useDispatch()
  return {
    dispatchPriceToStore: ({ selectedPrice, searchFiltersToQuery }: Applied & { selectedPrice: PriceRange }) =>
      dispatch(
        SEARCH_AND_FILTERS_ACTIONS.setSearchFiltersToQuery(
          mergePriceFiltersForStoreDispatch({ price: selectedPrice, searchFiltersToQuery }),
        ),
      ),
    // Any other option, such as 'range', empties the lending product. The price filters aren't
    // touched here.
    dispatchPriceOptionToStore: (option: string) =>
      dispatch(SEARCH_AND_FILTERS_ACTIONS.setLendingProduct(isLendingProduct(option) ? option : '')),
  }
}
