import type { GenericFilter } from './values'

/** A group that is on or off. */
export const isToggle = ({ values }: GenericFilter) => values.some(({ value }) => value === 'true')

export const isOn = ({ values }: GenericFilter) => values.some(({ value, selected }) => value === 'true' && selected)

/** Its other values stay out: "true" and "false" at once would find nothing. */
export function toggled(group: GenericFilter): GenericFilter {
  const selected = !isOn(group)
  return { ...group, values: group.values.map((each) => ({ ...each, selected: each.value === 'true' && selected })) }
}
