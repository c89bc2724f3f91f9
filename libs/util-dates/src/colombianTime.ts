// Colombia has no summer time, so its clock needs no time zone data, of which phones' script engines have little.
const offset = 5 * 3_600_000

export type WallClock = { year: number; month: number; day: number; hours: number; minutes: number }

/** The moment that a date means. A text with a time but no zone is Colombian time, wherever the phone is. */
export function momentOf(date: Date | string | number) {
  const isLocal = typeof date === 'string' && /^\d{4}-\d\d-\d\d[T ]\d\d:\d\d(:\d\d(\.\d+)?)?$/.test(date)
  return new Date(isLocal ? `${date.replace(' ', 'T')}-05:00` : date).getTime()
}

/** What calendar and clock show in Colombia, wherever the phone is. */
export function colombianTime(date: Date | string | number = Date.now()): WallClock | undefined {
  const shifted = new Date(momentOf(date) - offset)
  return Number.isNaN(shifted.getTime()) ? undefined : clockOf(shifted)
}

/**
 * The day that a date means. A text without a time is that calendar day and no moment, and so is midnight in UTC,
 * which is how JSON writes a bare day: read as moments, both would be the day before in Colombia.
 */
export function colombianDay(date: Date | string | number) {
  const bareDay = bareDayOf(date)
  if (!bareDay) return colombianTime(date)
  const day = new Date(bareDay)
  return Number.isNaN(day.getTime()) ? undefined : clockOf(day)
}

export const bareDayOf = (date: Date | string | number) =>
  typeof date === 'string' ? /^\d{4}-\d\d-\d\d(?=$|T00:00(:00(\.0+)?)?Z$)/.exec(date)?.[0] : undefined

const clockOf = (date: Date): WallClock => ({
  year: date.getUTCFullYear(),
  month: date.getUTCMonth() + 1,
  day: date.getUTCDate(),
  hours: date.getUTCHours(),
  minutes: date.getUTCMinutes(),
})
