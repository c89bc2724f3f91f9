import { MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'
import { ProductCategories, type ProductCategoriesProps } from './ProductCategories'
import { StoreCategories } from './StoreCategories'

interface FilterCategoriesProps extends ProductCategoriesProps {
  source: MARKETPLACE_FILTER_SOURCE
}

export const FilterCategories = ({ source, handleUpdateFilters, ...picker }: FilterCategoriesProps) =>
  source === MARKETPLACE_FILTER_SOURCE.STORE ? (
    // It takes its departments when it is first drawn.
    <StoreCategories key={picker.categories.map(({ id }) => id).join()} {...picker} />
  ) : (
    <ProductCategories handleUpdateFilters={handleUpdateFilters} {...picker} />
  )
