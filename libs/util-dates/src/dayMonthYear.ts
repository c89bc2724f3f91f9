/*
 * Checks a birth date typed into three text fields: whether that day exists, and whether 18 years
 * have passed since then by Colombia's calendar.
 */
import { colombianTime } from './colombianTime'

/** A date as a form's three fields hold it. */
export type DayMonthYear = { day: string; month: string; year: string }

export function isValidDate({ day, month, year }: DayMonthYear) {
  if (!/^\d{1,2}$/.test(day) || !/^\d{1,2}$/.test(month) || !/^(19|20)\d\d$/.test(year)) return false
  const date = new Date(Date.UTC(Number(year), Number(month) - 1, Number(day)))
  // `Date.UTC` rolls 31 April over to 1 May, so a changed month or day gives a missing date away.
  return date.getUTCMonth() === Number(month) - 1 && date.getUTCDate() === Number(day)
}

export function isAtLeast18YearsOld(birth: DayMonthYear) {
  const today = colombianTime()
  if (!today || !isValidDate(birth)) return false
  // Dates become numbers that sort by year, month, day: 17 May 2024 is 20240517.
  const sortable = (years: number, months: number, days: number) => years * 10_000 + months * 100 + days
  const comingOfAge = sortable(Number(birth.year) + 18, Number(birth.month), Number(birth.day))
  return comingOfAge <= sortable(today.year, today.month, today.day)
}
