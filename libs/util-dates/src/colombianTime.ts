// Colombia has no summer time, so its clock needs no time zone data, of which phones' script engines have little.
const offset = 5 * 3_600_000

export type WallClock = { year: number; month: number; day: number; hours: number; minutes: number }

/** What calendar and clock show in Colombia, wherever the phone is. */
export function colombianTime(date: Date | string | number = Date.now()): WallClock | undefined {
  const shifted = new Date(new Date(date).getTime() - offset)
  return Number.isNaN(shifted.getTime()) ? undefined : clockOf(shifted)
}

/**
 * The day that a date means. A text without a time is that calendar day and no moment, and so is midnight in UTC,
 * which is how JSON writes a bare day: read as moments, both would be the day before in Colombia.
 */
export function colombianDay(date: Date | string | number) {
  const bareDay = typeof date === 'string' && /^\d{4}-\d\d-\d\d(?=$|T00:00(:00(\.0+)?)?Z$)/.exec(date)?.[0]
  if (!bareDay) return colombianTime(date)
  const day = new Date(bareDay)
  return Number.isNaN(day.getTime()) ? undefined : clockOf(day)
}

const clockOf = (date: Date): WallClock => ({
  year: date.getUTCFullYear(),
  month: date.getUTCMonth() + 1,
  day: date.getUTCDate(),
  hours: date.getUTCHours(),
  minutes: date.getUTCMinutes(),
})
