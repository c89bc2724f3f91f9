import { CupoState, isOfferOver, type LendingState, type Preapproval } from '@kuvo/shared-state'
import { type DateFormats, getFormattedDate } from '@kuvo/util-dates'

/** The day on which an offer ends: its date begins in UTC when it's 7 p. m. on the day before in Colombia. */
export const lastEvening = (expirationDate = '', format: keyof typeof DateFormats = 'LARGE_DATE_WITHOUT_YEAR') =>
  expirationDate && getFormattedDate(new Date(Date.parse(expirationDate) - 1), format)

/** Somebody took their offer, and has neither a credit line nor a purchase to show for it. */
export function isPreapprovalUsed({ preapproval, kuvoCupo, loans = [] }: LendingState) {
  const { value = CupoState.NOT_ASSIGNED } = kuvoCupo.state
  const isAll = value === CupoState.NOT_ASSIGNED && loans.length === 0
  return isAll && preapproval.used === true && !isOfferOver(preapproval.expirationDate)
}

export function choosePreapproval({ used, expirationDate }: Preapproval) {
  if (isOfferOver(expirationDate)) return 'Expired'
  return used === false ? 'Available' : undefined
}
