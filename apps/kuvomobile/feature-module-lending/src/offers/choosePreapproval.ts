import type { Preapproval } from '@kuvo/shared-state'
import { type DateFormats, getFormattedDate } from '@kuvo/util-dates'

/** A bare day begins at midnight in UTC; no date, or one that can't be read, never passes. */
export const isExpired = (expirationDate = '') => Date.parse(expirationDate) < Date.now()

/** The day on which an offer ends: its date begins in UTC when it's 7 p. m. on the day before in Colombia. */
export const lastEvening = (expirationDate = '', format: keyof typeof DateFormats = 'LARGE_DATE_WITHOUT_YEAR') =>
  expirationDate && getFormattedDate(new Date(Date.parse(expirationDate) - 1), format)

/** Somebody had an offer and took it; there is nothing more to it. */
export const isPreapprovalUsed = ({ used, expirationDate }: Preapproval) => used === true && !isExpired(expirationDate)

export function choosePreapproval({ used, expirationDate }: Preapproval) {
  if (isExpired(expirationDate)) return 'Expired'
  return used === false ? 'Available' : undefined
}
