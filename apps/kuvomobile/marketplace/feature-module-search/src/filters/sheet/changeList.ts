import type { SearchFilter } from '@kuvo/shared-state'

/** The whole new choice of each key in it; an empty value stands for a key without one. */
export type ChangeList = SearchFilter[]

export function applyChangeList(filters: SearchFilter[], changes: ChangeList) {
  const changed = new Set(changes.map(({ key }) => key))
  return [...filters.filter(({ key }) => !changed.has(key)), ...changes.filter(({ value }) => value !== '')]
}

export const isSameFilter = (one: SearchFilter, other: SearchFilter) =>
  one.key === other.key && one.value === other.value
