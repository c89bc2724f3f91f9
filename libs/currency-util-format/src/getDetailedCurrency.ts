import { formatCurrency } from './formatCurrency'

/** An amount in the form in which the backend sends its own, so that the same components draw both. */
export type DetailedCurrency = { formatted: { default: string; full: string; integer: string; decimals: string } }

export function getDetailedCurrency(amount: number | string | null | undefined): DetailedCurrency {
  const [whole = '', cents = ''] = formatCurrency(amount, 2).split(',')
  const decimals = cents === '00' ? '' : cents
  return {
    formatted: {
      default: whole,
      full: decimals ? `${whole},${decimals}` : whole,
      integer: whole.replace(/\$\s/, ''),
      decimals,
    },
  }
}

/** To the cent where there are any, as movements show it: "$ 3,60", "$ 50.000". */
export const formatExactCurrency = (amount: number | string | null | undefined) =>
  getDetailedCurrency(amount).formatted.full
