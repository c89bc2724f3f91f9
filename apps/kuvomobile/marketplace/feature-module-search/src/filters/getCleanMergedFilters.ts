/*
 * Turns what was chosen on the filters' page into one list of search filters. Each kind of choice
 * is first converted on its own, then joined with the applied filters whose keys were not chosen
 * anew. If the categories differ from the applied ones, filters tied to a category are dropped
 * before the other options and the price are added.
 */
import type { SearchFilter } from '@kuvo/shared-state'
import {
  allCategoryKeys,
  didCategoryFiltersChangeFromCurrentStore,
  filterGenericKeysFromFilters,
  mergeCategoriesFiltersForStoreDispatch,
  mergeGenericFiltersForStoreDispatch,
  mergePriceFiltersForStoreDispatch,
  priceKeys,
} from './mergeFilters'
import type { GenericFilter, LevelledCategory, PriceRange } from './values'

interface Selections {
  /** What is applied now. */
  searchFiltersToQuery: SearchFilter[]
  selectedCategories: LevelledCategory[]
  selectedSmartFilters: GenericFilter[]
  selectedOtherOptions: GenericFilter[]
  selectedPrice: PriceRange
}

export function getMergedFilters({
  searchFiltersToQuery,
  selectedCategories,
  selectedSmartFilters,
  selectedOtherOptions,
  selectedPrice,
}: Selections) {
  // With skipMerge each part holds its own choice alone; otherwise the applied filters would come
  // back once for each part when the parts are joined.
  const alone = { searchFiltersToQuery, skipMerge: true }
  const chosenOf = (groups: GenericFilter[]) =>
    groups.flatMap((genericFilter) => mergeGenericFiltersForStoreDispatch({ genericFilter, ...alone }))
  return {
    mergedCategoriesFilters: mergeCategoriesFiltersForStoreDispatch({ categories: selectedCategories, ...alone }),
    mergedSmartFilters: chosenOf(selectedSmartFilters),
    mergedPriceFilter: mergePriceFiltersForStoreDispatch({ price: selectedPrice, ...alone }),
    mergedOtherOptions: chosenOf(selectedOtherOptions),
  }
}

/** What the filters’ page applies. A group that isn’t among the selections stays as it was applied. */
export function getCleanMergedFilters(selections: Selections) {
  const { searchFiltersToQuery, selectedSmartFilters, selectedOtherOptions, selectedPrice } = selections
  const { mergedCategoriesFilters, mergedSmartFilters, mergedPriceFilter, mergedOtherOptions } =
    getMergedFilters(selections)
  // A group counts by its key even if none of its values is selected, which is how clearing a
  // group removes its filter. Price keys count just when a price is selected, so an applied price
  // otherwise stays.
  const chosenAnew = new Set([
    ...allCategoryKeys,
    ...(selectedPrice.selected ? priceKeys : []),
    ...[...selectedSmartFilters, ...selectedOtherOptions].map(({ key }) => key),
  ])
  const untouched = searchFiltersToQuery.filter(({ key }) => !chosenAnew.has(key))
  const mergedFilters = [...untouched, ...mergedCategoriesFilters, ...mergedSmartFilters]
  const isElsewhere = didCategoryFiltersChangeFromCurrentStore({ mergedFilters, searchFiltersToQuery })
  const kept = isElsewhere ? filterGenericKeysFromFilters(mergedFilters) : mergedFilters
  // Added after the category check, so a change of category can't drop them.
  return [...kept, ...mergedOtherOptions, ...mergedPriceFilter]
}
