/** A bare day begins at midnight in UTC; no date, or one that can't be read, never passes. */
export const isOfferOver = (expirationDate = '') => Date.parse(expirationDate) < Date.now()
