import { marketplaceCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'
import type { QueryClient } from '@tanstack/react-query'
import type { Dispatch, SetStateAction } from 'react'
import type { MarketplaceFilters } from '../../data/filters'
import { extractCategories } from '../mergeFilters'
import type { FilterCategory, LevelledCategory } from '../values'
import { toggleCategory } from './categorySteps'

/** All categories of a source, if they have been asked for before: no term, no filters. */
export function searchForCategoriesInCache(queryClient: QueryClient, source: MARKETPLACE_FILTER_SOURCE) {
  const whole = [true, false].map((smartMode) =>
    queryClient.getQueryData<MarketplaceFilters>(marketplaceCacheKeys.shopFilters.detail('', source, '[]', smartMode)),
  )
  return whole.find((answer) => answer?.categories?.length)?.categories ?? []
}

/** The whole tree, with the choice that an answer to a narrower search tells. */
export function mergeMarketplaceCategories(whole: FilterCategory[], answered: FilterCategory[]) {
  const levels = ([1, 2, 3] as const).map((level) => extractCategories(answered, level))
  const mark = (categories: FilterCategory[], depth: number): FilterCategory[] =>
    categories.map((category) => ({
      ...category,
      selected: levels[depth]?.some(({ id, selected }) => id === category.id && selected) ?? false,
      subCategories: category.subCategories && mark(category.subCategories, depth + 1),
    }))
  return mark(whole, 0)
}

type SetCategories = Dispatch<SetStateAction<LevelledCategory[]>>

interface Level {
  categories: LevelledCategory[]
  setCategoriesFn: SetCategories
}

/** Marks a category as it says itself, in whichever list has it. */
export function updateStoreCategoryByLevel({ category, levels }: { category: LevelledCategory; levels: Level[] }) {
  const { id, selected } = category
  for (const { categories, setCategoriesFn } of levels) {
    if (!categories.some((one) => one.id === id)) continue
    setCategoriesFn((all) => all.map((one) => (one.id === id ? { ...one, selected } : one)))
  }
}

interface Press {
  /** As it was drawn when it was pressed. */
  category: LevelledCategory
  categories: LevelledCategory[]
  foundItemLvl1?: LevelledCategory
}

export const getSelectedCategories = ({ category, categories, foundItemLvl1 = category }: Press) =>
  toggleCategory(categories, foundItemLvl1, !category.selected)

export const resetProductCategoriesState = (setCategoriesFn: SetCategories, isVisible: boolean) =>
  setCategoriesFn((all) => all.map((category) => ({ ...category, selected: false, isVisible })))

interface Visibility {
  setCategoriesFn: SetCategories
  limit: number
  /** Also those beyond the limit. */
  isVisible: boolean
}

export const toggleCategoriesVisibility = ({ setCategoriesFn, limit, isVisible }: Visibility) =>
  setCategoriesFn((all) => all.map((category, index) => ({ ...category, isVisible: isVisible || index < limit })))
