/*
 * Compares strictly; an unreadable date becomes NaN and gives false.
 */
import { momentOf } from './colombianTime'

export const isDateInFuture = (date: Date | string | number) => momentOf(date) > Date.now()
