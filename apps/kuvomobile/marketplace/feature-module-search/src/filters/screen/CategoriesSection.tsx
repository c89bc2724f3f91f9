import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FilterCategories } from '../categories/FilterCategories'
import { useFiltersCategoriesContent } from '../categories/useFiltersCategoriesContent'
import { useAppliedSearch } from '../useAppliedSearch'
import type { FilterCategory, LevelledCategory } from '../values'
import { Section } from './Section'
import type { CategoriesState } from './useFiltersScreen'

interface CategoriesSectionProps {
  categories?: FilterCategory[]
  categoriesState: CategoriesState
  handleUpdateFilters: (categories: LevelledCategory[]) => void
}

const none: FilterCategory[] = []

export function CategoriesSection({
  categories = none,
  categoriesState: { setSelectedCategories },
  handleUpdateFilters,
}: CategoriesSectionProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.categories' })
  const { filtersSource: source } = useAppliedSearch()
  const { filteredCategories, mergedSelectedCategories } = useFiltersCategoriesContent({ data: categories, source })
  const [selected, setSelected] = useState(mergedSelectedCategories)
  // A new answer tells what is chosen now.
  const [answered, setAnswered] = useState(categories)
  if (categories !== answered) {
    setAnswered(categories)
    setSelected(mergedSelectedCategories)
  }
  useEffect(() => setSelectedCategories(selected), [selected, setSelectedCategories])
  return (
    <Section title={t('title')}>
      <FilterCategories
        source={source}
        categories={filteredCategories}
        selectedCategories={selected}
        setSelectedCategories={setSelected}
        handleUpdateFilters={handleUpdateFilters}
      />
    </Section>
  )
}
