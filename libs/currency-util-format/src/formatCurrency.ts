import { groupDigits } from './groupDigits'

// Keeps the sign on the line of its amount.
const noBreakSpace = '\u00a0'

/** "$ 1.250.000"; an empty symbol leaves the sign out, an unknown amount gives an empty text. */
export function formatCurrency(amount: number | string | null | undefined, decimals = 0, symbol = '$') {
  const value = Number(amount)
  if (amount === null || amount === undefined || amount === '' || !Number.isFinite(value)) return ''
  const [integer = '', fraction] = Math.abs(value).toFixed(decimals).split('.')
  const digits = groupDigits(integer) + (fraction ? `,${fraction}` : '')
  const isNegative = value < 0 && /[1-9]/.test(digits)
  return `${isNegative ? '-' : ''}${symbol ? symbol + noBreakSpace : ''}${digits}`
}
