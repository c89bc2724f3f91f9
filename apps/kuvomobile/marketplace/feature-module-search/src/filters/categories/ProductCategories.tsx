import { useState } from 'react'
import type { LevelledCategory } from '../values'
import { CategoriesToggle, Container } from './CategoriesContainer'
import { ChipsRow } from './ChipsRow'
import { categoryStepsOf, toggleCategory } from './categorySteps'
import type { CategoryPickerProps } from './StoreCategories'
import { FIRST_FEW } from './useStoreCategories'

export interface ProductCategoriesProps extends CategoryPickerProps {
  /** Other filters fit another category. */
  handleUpdateFilters?: (categories: LevelledCategory[]) => void
}

/** From a department to its categories and on to what is in them; what was chosen leads back. */
export function ProductCategories({
  categories,
  selectedCategories,
  setSelectedCategories,
  handleUpdateFilters,
  ...rest
}: ProductCategoriesProps) {
  const [isOpen, setOpen] = useState(false)
  const { path, next } = categoryStepsOf(categories, selectedCategories)
  const shown = next.filter(({ selected }, index) => isOpen || index < FIRST_FEW || selected)
  function press(category: LevelledCategory) {
    const chosen = toggleCategory(selectedCategories, category, !category.selected)
    setSelectedCategories(chosen)
    handleUpdateFilters?.(chosen)
    if (category.level < 3) setOpen(false)
  }
  return (
    <Container {...rest}>
      <ChipsRow
        categories={[...path.map((category) => ({ ...category, selected: true })), ...shown]}
        onChipPress={press}
      />
      {next.length > FIRST_FEW && <CategoriesToggle isOpen={isOpen} onPress={() => setOpen(!isOpen)} />}
    </Container>
  )
}
