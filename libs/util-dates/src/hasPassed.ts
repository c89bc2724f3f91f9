import { bareDayOf } from './colombianTime'
import { daysRemaining } from './daysRemaining'
import { isDateInFuture } from './isDateInFuture'

/** Whether what holds until a date is over. A day without a time holds until it ends in Colombia. */
export const hasPassed = (date: Date | string | number) =>
  bareDayOf(date) ? daysRemaining(date) === undefined : !isDateInFuture(date)
