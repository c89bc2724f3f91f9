import type { Preapproval } from '@kuvo/shared-state'

/** A bare day begins at midnight in UTC; no date, or one that can't be read, never passes. */
export const isExpired = (expirationDate = '') => Date.parse(expirationDate) < Date.now()

export function choosePreapproval({ used, expirationDate }: Preapproval) {
  if (isExpired(expirationDate)) return 'Expired'
  return used === false ? 'Available' : undefined
}
