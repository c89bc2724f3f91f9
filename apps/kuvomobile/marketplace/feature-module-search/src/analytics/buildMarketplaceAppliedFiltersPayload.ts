import { FilterKey, type SearchFilter } from '@kuvo/shared-state'
import { CategoryFilterKeyMap } from '../vocabulary/filters'

type CategoryKey = keyof typeof CategoryFilterKeyMap
const isOfCategory = (key: string): key is CategoryKey => Object.hasOwn(CategoryFilterKeyMap, key)

/** The applied filters as analytics tells them apart. */
export function buildMarketplaceAppliedFiltersPayload(filters: SearchFilter[]) {
  const valuesOf = (...keys: string[]) => filters.filter(({ key }) => keys.includes(key)).map(({ value }) => value)
  const amountOf = (key: string) => {
    const [value] = valuesOf(key)
    return value === undefined ? undefined : Number(value)
  }
  // By their keys, the levels are in order.
  const categories = filters.filter(({ key }) => isOfCategory(key)).sort((a, b) => a.key.localeCompare(b.key))
  const leaf = categories.at(-1)
  return {
    appliedFilters: [...new Set(filters.map(({ key }) => key))],
    valBrand: valuesOf(FilterKey.BRAND),
    valSeller: valuesOf(FilterKey.SELLER_NAME, FilterKey.STORE_SLUG),
    valCategoryLevel: leaf && isOfCategory(leaf.key) ? CategoryFilterKeyMap[leaf.key] : undefined,
    categoryLeafName: leaf?.value,
    categoryPath: leaf && categories.map(({ value }) => value).join('/'),
    valPriceMin: amountOf(FilterKey.MIN_PRICE),
    valPriceMax: amountOf(FilterKey.MAX_PRICE),
  }
}
