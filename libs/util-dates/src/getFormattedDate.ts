/*
 * Turns a date into Spanish text in two steps: it is first read as a Colombian wall clock, then
 * one of the `formats` writes that clock out. The names are spelled out here, so the result
 * doesn't depend on the phone's language data. Missing or unreadable dates end as an empty text.
 */
import { colombianDay, colombianTime, type WallClock } from './colombianTime'

const months = 'enero febrero marzo abril mayo junio julio agosto septiembre octubre noviembre diciembre'.split(' ')

const dayAndMonth = ({ day, month }: WallClock) => `${day} de ${months[month - 1]}`
/**
 * Sunday comes first, because `getUTCDay` counts from it.
 */
const weekdays = 'domingo lunes martes miércoles jueves viernes sábado'.split(' ')
const weekday = (date: WallClock) =>
  `${weekdays[new Date(Date.UTC(date.year, date.month - 1, date.day)).getUTCDay()]} ${dayAndMonth(date)}`
const large = (date: WallClock) => `${dayAndMonth(date)} de ${date.year}`
/** The year is worth its room only where the day alone would mean a nearer one. */
const nearDay = (date: WallClock) => {
  // Counts calendar months and ignores days: from December 2026, February 2027 is 12 + 2 - 12 = 2
  // away.
  const today = colombianTime()
  const months = today ? 12 * (date.year - today.year) + date.month - today.month : 0
  return Math.abs(months) < 12 ? dayAndMonth(date) : large(date)
}
const compact = ({ day, month, year }: WallClock) => `${day} ${months[month - 1]?.slice(0, 3)} ${year}`
const short = ({ day, month, year }: WallClock) =>
  [day, month, year].map((part) => String(part).padStart(2, '0')).join('/')
/**
 * Hours 0 and 12 both leave 0 after `% 12`, which becomes 12: 0:30 reads "12:30 a. m."
 */
const hour = ({ hours, minutes }: WallClock) =>
  `${hours % 12 || 12}:${String(minutes).padStart(2, '0')} ${hours < 12 ? 'a. m.' : 'p. m.'}`

const formats = {
  LARGE_DATE_WITHOUT_YEAR: dayAndMonth,
  LARGE_DATE: large,
  LARGE_DATE_WITH_YEAR: large,
  COMPACT_LARGE_DATE: compact,
  SHORT_DATE: short,
  LARGE_DATE_WITH_TIME: (date: WallClock) => `${large(date)}, ${hour(date)}`,
  DAY_AND_MONTH: dayAndMonth,
  DAY_WITH_FAR_YEAR: nearDay,
  WEEKDAY_AND_DAY: weekday,
  LAST_LOGIN_FORMAT: (date: WallClock) => `${compact(date)}, ${hour(date)}`,
}
type DateFormat = keyof typeof formats

/**
 * `Object.fromEntries` forgets the single keys, so the cast restores them.
 */
export const DateFormats = Object.fromEntries(Object.keys(formats).map((key) => [key, key])) as {
  [Key in DateFormat]: Key
}

/**
 * Formats with a clock need the moment: midnight in UTC is 7:00 p. m. of the day before, where the
 * others keep the written day.
 */
const withTime: DateFormat[] = ['LARGE_DATE_WITH_TIME', 'LAST_LOGIN_FORMAT']

/** A date as the app shows it, in Colombian time; empty when there is none. */
export function getFormattedDate(date: Date | string | number | null | undefined, format?: DateFormat) {
  const clock = date ? (format && withTime.includes(format) ? colombianTime : colombianDay)(date) : undefined
  return clock ? (format ? formats[format] : compact)(clock) : ''
}

/** "3:05 p. m." */
export function getFormattedHour(date: Date | string | number | null | undefined) {
  const clock = date ? colombianTime(date) : undefined
  return clock ? hour(clock) : ''
}
