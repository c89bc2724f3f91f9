export { customFormatterAmount, formatToNumber } from './amountField'
export { formatCurrency } from './formatCurrency'
export type { DetailedCurrency } from './getDetailedCurrency'
export { getDetailedCurrency } from './getDetailedCurrency'
