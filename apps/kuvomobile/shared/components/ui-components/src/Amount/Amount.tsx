import { formatCurrency, getDetailedCurrency } from '@kuvo/currency-util-format'
import { Text } from '@kuvo/ui-kit'
import { fontSize, textStyleOf } from '@kuvo/ui-theme'
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native'

const types = { hero: fontSize.moneyHero, large: fontSize.moneyLarge, medium: fontSize.moneyMedium }

interface AmountProps extends ViewProps {
  /** Pesos. */
  value: number
  size?: keyof typeof types
  /** With its cents, if it has any: for money that is about to move. */
  isExact?: boolean
}

/** The number that people came for: large digits with a small raised sign. A long one shrinks to the page's width. */
export function Amount({ value, size = 'hero', isExact, style, ...rest }: AmountProps) {
  const { width } = useWindowDimensions()
  const text = isExact ? getDetailedCurrency(value).formatted.full : formatCurrency(value)
  const digits = text.replace(/\$\s/, '')
  const type = types[size]
  const scale = Math.min(1, Math.max(0.6, (Math.min(width, 640) - MARGINS) / widthOf(digits, type.size)))
  const digitStyle = textStyleOf({ ...type, size: type.size * scale, letterSpacing: type.letterSpacing * scale })
  const signStyle = textStyleOf({ ...type, size: (type.size * scale) / 2, letterSpacing: 0 })
  return (
    <View accessible accessibilityLabel={text} {...rest} style={[styles.row, style]}>
      <Text.Body intensity="strong" style={[signStyle, { marginTop: type.size * scale * 0.11 }]}>
        $
      </Text.Body>
      <Text.Body intensity="strong" numberOfLines={1} style={digitStyle}>
        {digits}
      </Text.Body>
    </View>
  )
}

const MARGINS = 48

/** As the app's typeface sets it: the sign with its gap, digits, and points between them. */
const widthOf = (digits: string, size: number) => {
  const points = digits.split('.').length - 1
  return size * (0.42 + 0.63 * (digits.length - points) + 0.2 * points)
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', columnGap: 6 } })
