import { useLayoutEffect, useState } from 'react'
import { extractCategories } from '../mergeFilters'
import type { FilterCategory, LevelledCategory } from '../values'
import { resetProductCategoriesState, toggleCategoriesVisibility } from './categoryLists'
import { categoryStepsOf, isSameCategory } from './categorySteps'

export const FIRST_FEW = 5

interface StoreCategories {
  categories: FilterCategory[]
  selectedCategories: LevelledCategory[]
}

export function useStoreCategories({ categories, selectedCategories }: StoreCategories) {
  const [categoriesLvl1, setCategoriesLvl1] = useState(() => {
    // A department stands for what was chosen inside it, too: else nobody could take that back here.
    const { path } = categoryStepsOf(categories, selectedCategories)
    return extractCategories(categories, 1).map((category) => ({
      ...category,
      selected: path.some((one) => isSameCategory(one, category)),
    }))
  })
  const [showMoreCategories, setShowMoreCategories] = useState(false)
  const isAnySelected = selectedCategories.length > 0
  useLayoutEffect(() => {
    if (!isAnySelected) resetProductCategoriesState(setCategoriesLvl1, true)
  }, [isAnySelected])
  useLayoutEffect(() => {
    if (isAnySelected) return
    toggleCategoriesVisibility({
      setCategoriesFn: setCategoriesLvl1,
      limit: FIRST_FEW,
      isVisible: showMoreCategories,
    })
  }, [isAnySelected, showMoreCategories])
  return {
    levels: [{ categories: categoriesLvl1, setCategoriesFn: setCategoriesLvl1 }],
    categoriesLvl1,
    showMoreCategories,
    setShowMoreCategories,
    shouldShowCategoriesToggle: !isAnySelected && categoriesLvl1.length > FIRST_FEW,
  }
}
