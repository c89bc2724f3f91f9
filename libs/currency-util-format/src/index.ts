export { customFormatterAmount, formatToNumber } from './amountField'
export { formatCurrency } from './formatCurrency'
export { formatExactCurrency, getDetailedCurrency } from './getDetailedCurrency'
