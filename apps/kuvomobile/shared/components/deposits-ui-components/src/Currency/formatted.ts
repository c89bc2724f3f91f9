import type { TextProps } from '@kuvo/ui-kit'

/** An amount as the server writes it, and as `getDetailedCurrency` does. */
export interface FormattedAmount {
  default: string
  full: string
  integer: string
  decimals: string
}

export interface MoneyProps extends Omit<TextProps, 'children'> {
  formatted?: Partial<FormattedAmount> | null
  /** The whole amount as one text, also within a sentence. */
  isOneLine?: boolean
  /** Before the amount: a sign, an arrow. */
  prefix?: string
  /** Of the number of a page that doesn't have the whole width: see `AmountText`. */
  margins?: number
}

/** The texts to show. Digits may be hidden behind stars. */
export function partsOf(formatted: MoneyProps['formatted']) {
  const { default: whole = '', full = '', integer = '', decimals = '' } = formatted ?? {}
  return { whole: integer ? whole : '0', full, cents: decimals && `,${decimals}` }
}
