export { customFormatterAmount, formatToNumber } from './amountField'
export { formatCurrency } from './formatCurrency'
export { getDetailedCurrency } from './getDetailedCurrency'
