/*
 * Counts days between calendar dates in Colombia, leaving the time of day out, so late evening and
 * early morning give the same result.
 */
import { colombianDay, colombianTime, type WallClock } from './colombianTime'

/** Calendar days until a date: 0 today, nothing once it has passed. */
export function daysRemaining(date: Date | string | number | null | undefined) {
  const day = date ? colombianDay(date) : undefined
  const today = colombianTime()
  if (!day || !today) return undefined
  const days = dayNumber(day) - dayNumber(today)
  return days >= 0 ? days : undefined
}

export function dateIsExpiring(date: Date | string | number | null | undefined, days: number) {
  const remaining = daysRemaining(date)
  // 0 means today and must pass, hence the comparison with undefined.
  return remaining !== undefined && remaining <= days
}

const dayNumber = ({ year, month, day }: WallClock) => Date.UTC(year, month - 1, day) / 86_400_000
