import { FilterKey, type SearchFilter } from '@kuvo/shared-state'
import {
  type CategoryLevel,
  type FilterCategory,
  type GenericFilter,
  type LevelledCategory,
  type PriceRange,
  smartFiltersBlacklist,
} from './values'

interface Merge {
  /** What is applied now. */
  searchFiltersToQuery: SearchFilter[]
  /** Asks for the given choice alone. */
  skipMerge?: boolean
}

export const categoryKeys: Record<CategoryLevel, string> = {
  1: FilterKey.FIRST_LEVEL_CATEGORY,
  2: FilterKey.SECOND_LEVEL_CATEGORY,
  3: FilterKey.THIRD_LEVEL_CATEGORY,
}
export const allCategoryKeys = Object.values(categoryKeys)
export const priceKeys: string[] = [FilterKey.MIN_PRICE, FilterKey.MAX_PRICE]

/** The choice takes the place of whatever its keys had before. */
const merge = (keys: string[], chosen: SearchFilter[], { searchFiltersToQuery, skipMerge }: Merge) =>
  skipMerge ? chosen : [...searchFiltersToQuery.filter(({ key }) => !keys.includes(key)), ...chosen]

export function mergeCategoriesFiltersForStoreDispatch({
  categories,
  ...rest
}: Merge & { categories: LevelledCategory[] }) {
  const chosen = categories.map(({ level, id }) => ({ key: categoryKeys[level], value: id }))
  return merge(allCategoryKeys, chosen, rest)
}

export function mergeGenericFiltersForStoreDispatch({
  genericFilter: { key, values },
  ...rest
}: Merge & { genericFilter: GenericFilter }) {
  const chosen = values.filter(({ selected }) => selected).map(({ value }) => ({ key, value }))
  return merge([key], chosen, rest)
}

/** An end that nobody moved adds no filter: it would limit the next search too. */
export function mergePriceFiltersForStoreDispatch({
  price: { minPrice, maxPrice, selected },
  ...rest
}: Merge & { price: PriceRange }) {
  const chosen: SearchFilter[] = []
  if (selected && selected.from !== minPrice) chosen.push({ key: FilterKey.MIN_PRICE, value: String(selected.from) })
  if (selected && selected.to !== maxPrice) chosen.push({ key: FilterKey.MAX_PRICE, value: String(selected.to) })
  return merge(priceKeys, chosen, rest)
}

interface Change {
  mergedFilters: SearchFilter[]
  searchFiltersToQuery: SearchFilter[]
}

/** In whichever order they stand. */
export function didCategoryFiltersChangeFromCurrentStore({ mergedFilters, searchFiltersToQuery }: Change) {
  const categoriesOf = (filters: SearchFilter[]) =>
    JSON.stringify(
      filters.flatMap(({ key, value }) => (allCategoryKeys.includes(key) ? [`${key}=${value}`] : [])).sort(),
    )
  return categoriesOf(mergedFilters) !== categoriesOf(searchFiltersToQuery)
}

const lasting = new Set<string>([...Object.values(FilterKey), ...smartFiltersBlacklist])
lasting.delete(FilterKey.BRAND)

/** Brands, sizes and the like belong to one category; whose shop it is and the price make sense in the next one too. */
export const isLasting = (key: string) => lasting.has(key)

export const filterGenericKeysFromFilters = (filters: SearchFilter[]) => filters.filter(({ key }) => isLasting(key))

/** All categories of one level, whatever they belong to. */
export function extractCategories(categories: FilterCategory[], level: CategoryLevel): LevelledCategory[] {
  let found = categories
  for (let above = 1; above < level; above++) found = found.flatMap(({ subCategories }) => subCategories ?? [])
  return found.map((category) => ({ ...category, level }))
}
