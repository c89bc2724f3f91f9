import type { SearchFilter } from '@kuvo/shared-state'
import { categoryKeys, extractCategories } from '../mergeFilters'
import type { CategoryLevel, FilterCategory, LevelledCategory } from '../values'

export const isSameCategory = (one: LevelledCategory, other: LevelledCategory) =>
  one.id === other.id && one.level === other.level

const childrenOf = ({ subCategories, level }: LevelledCategory): LevelledCategory[] =>
  level === 3 ? [] : (subCategories ?? []).map((child) => ({ ...child, level: (level + 1) as CategoryLevel }))

const allBelow = (category: LevelledCategory): LevelledCategory[] =>
  childrenOf(category).flatMap((child) => [child, ...allBelow(child)])

/**
 * One goes from a department to its categories, and there may choose several subcategories.
 * `path` leads to where somebody is, also when only its end was chosen; `next` is what can be chosen there.
 */
export function categoryStepsOf(categories: FilterCategory[], selected: LevelledCategory[]) {
  const isSelected = (category: LevelledCategory) => selected.some((one) => isSameCategory(one, category))
  const isOnPath = (category: LevelledCategory) => isSelected(category) || allBelow(category).some(isSelected)
  const path = ([1, 2] as const).flatMap((level) => extractCategories(categories, level).filter(isOnPath))
  const ends = path.filter((category) => !path.some((other) => childrenOf(category).some(isSame(other))))
  const next = path.length > 0 ? ends.flatMap(childrenOf) : extractCategories(categories, 1)
  return { path, next: next.map((category) => ({ ...category, selected: isSelected(category) })) }
}

const isSame = (one: LevelledCategory) => (other: LevelledCategory) => isSameCategory(one, other)

export const isSameChoice = (one: LevelledCategory[], other: LevelledCategory[]) =>
  one.length === other.length && one.every((category) => other.some(isSame(category)))

/** Without a category goes all that was chosen inside it. */
export function toggleCategory(selected: LevelledCategory[], category: LevelledCategory, isOn: boolean) {
  const gone = isOn ? [category] : [category, ...allBelow(category)]
  const kept = selected.filter((one) => !gone.some(isSame(one)))
  return isOn ? [...kept, { ...category, selected: true }] : kept
}

/** A link may name a category where the app sends its id. */
export const categoriesIn = (filters: SearchFilter[], categories: FilterCategory[]) =>
  ([1, 2, 3] as const).flatMap((level) =>
    extractCategories(categories, level).filter(({ id, name }) =>
      filters.some(({ key, value }) => key === categoryKeys[level] && (value === id || value === name)),
    ),
  )
