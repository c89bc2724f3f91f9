import { FilterKey, type SearchFilter } from '@kuvo/shared-state'

const sellerKeys: string[] = [FilterKey.SELLER_NAME, FilterKey.STORE_SLUG]

/** Whether a search is narrowed to one seller. */
export function hasOnlyOneSellerFilter(filters: readonly SearchFilter[]) {
  const isOfSeller = ({ key, value }: SearchFilter) =>
    sellerKeys.includes(key) && typeof value === 'string' && value.trim() !== ''
  return filters.filter(isOfSeller).length === 1
}
