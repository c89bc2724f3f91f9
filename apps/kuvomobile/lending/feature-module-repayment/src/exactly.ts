import { getDetailedCurrency } from '@kuvo/currency-util-format'

/** What is charged, to the cent: whoever pays all of a debt pays its cents too. */
export const exactly = (amount: number) => getDetailedCurrency(amount).formatted.full
