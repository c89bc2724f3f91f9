/** Translation keys of the months. */
export const months = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const

/** Day, month name and year of the calendar date that a text begins with, whatever its time and separators. */
export function formattedDate(translate: (key: string) => string, text?: string | null, withoutYear = false) {
  const [year, month, day] = (text?.match(/\d+/g) ?? []).map(Number)
  const key = months[(month ?? 0) - 1]
  if (!key || !day) return ''
  return [day, translate(key), ...(withoutYear ? [] : [year])].join(' ')
}
