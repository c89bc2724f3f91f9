import { formatCurrency, getDetailedCurrency } from '@kuvo/currency-util-format'
import { fontSize } from '@kuvo/ui-theme'
import type { ViewProps } from 'react-native'
import { AmountText } from './AmountText'

const types = { hero: fontSize.moneyHero, large: fontSize.moneyLarge, medium: fontSize.moneyMedium }

interface AmountProps extends ViewProps {
  /** Pesos. */
  value: number
  size?: keyof typeof types
  /** With its cents, if it has any: for money that is about to move. */
  isExact?: boolean
}

/** The number that people came for. */
export const Amount = ({ value, size = 'hero', isExact, ...rest }: AmountProps) => (
  <AmountText
    text={isExact ? getDetailedCurrency(value).formatted.full : formatCurrency(value)}
    type={types[size]}
    {...rest}
  />
)
