/*
 * Shows store categories for the STORE source and product categories for any other.
 * handleUpdateFilters is taken out first, so only the product list receives it.
 */
import { MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'
import { ProductCategories, type ProductCategoriesProps } from './ProductCategories'
import { StoreCategories } from './StoreCategories'

interface FilterCategoriesProps extends ProductCategoriesProps {
  source: MARKETPLACE_FILTER_SOURCE
}

export const FilterCategories = ({ source, handleUpdateFilters, ...picker }: FilterCategoriesProps) =>
  source === MARKETPLACE_FILTER_SOURCE.STORE ? (
    <StoreCategories {...picker} />
  ) : (
    <ProductCategories handleUpdateFilters={handleUpdateFilters} {...picker} />
  )
