import type { ComponentProps, Dispatch, SetStateAction } from 'react'
import type { View } from 'react-native'
import type { FilterCategory, LevelledCategory } from '../values'
import { CategoriesToggle, Container } from './CategoriesContainer'
import { ChipsRow } from './ChipsRow'
import { getSelectedCategories, updateStoreCategoryByLevel } from './categoryLists'
import { useStoreCategories } from './useStoreCategories'

export interface CategoryPickerProps extends ComponentProps<typeof View> {
  categories: FilterCategory[]
  selectedCategories: LevelledCategory[]
  setSelectedCategories: Dispatch<SetStateAction<LevelledCategory[]>>
}

/** Stores are told apart by department alone; any number of them can be chosen. */
export function StoreCategories({
  categories,
  selectedCategories,
  setSelectedCategories,
  ...rest
}: CategoryPickerProps) {
  const store = useStoreCategories({ categories, selectedCategories })
  const { categoriesLvl1, levels, showMoreCategories, setShowMoreCategories } = store
  function press(category: LevelledCategory) {
    updateStoreCategoryByLevel({ category: { ...category, selected: !category.selected }, levels })
    const foundItemLvl1 = categoriesLvl1.find(({ id }) => id === category.id)
    setSelectedCategories((selected) => getSelectedCategories({ category, categories: selected, foundItemLvl1 }))
    setShowMoreCategories(false)
  }
  return (
    <Container {...rest}>
      <ChipsRow categories={categoriesLvl1} onChipPress={press} />
      {store.shouldShowCategoriesToggle && (
        <CategoriesToggle isOpen={showMoreCategories} onPress={() => setShowMoreCategories(!showMoreCategories)} />
      )}
    </Container>
  )
}
