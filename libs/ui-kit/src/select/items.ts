import type { IconName } from '@kuvo/ui-icons'
import type { ImageSource } from 'expo-image'

export interface SelectItem {
  label: string
  value: string
  /** A picture of the app, or the address of one. */
  image?: ImageSource | number | string
  /** Drawn only without an image. */
  icon?: IconName | (string & {})
  disabled?: boolean
  key?: string
}

export type SelectEntry =
  ({ type: 'item' } & SelectItem) | { type: 'divider'; key?: string } | { type: 'label'; label: string; key?: string }

export type SelectItems = readonly SelectItem[] | readonly SelectEntry[]

export const isEntryArray = (items: SelectItems): items is readonly SelectEntry[] =>
  items.length > 0 && items.every((item) => 'type' in item)

export function getSelectableItems(items: SelectItems): readonly SelectItem[] {
  if (!isEntryArray(items)) return items
  return items.filter((entry) => entry.type === 'item').map(({ type: _, ...item }) => item)
}

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().trim()

/** The options whose label holds the text; “bogota” finds “Bogotá”. Dividers and headings leave the list. */
export function searchItems(items: SelectItems, text: string): SelectItems {
  const wanted = plain(text)
  return wanted ? getSelectableItems(items).filter(({ label }) => plain(label).includes(wanted)) : items
}
