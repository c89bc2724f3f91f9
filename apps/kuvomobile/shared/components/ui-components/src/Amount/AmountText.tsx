import { Text, type TextProps } from '@kuvo/ui-kit'
import { type TypeRecord, textStyleOf } from '@kuvo/ui-theme'
import { type ColorValue, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native'

interface AmountTextProps extends ViewProps, Pick<TextProps, 'color' | 'intensity'> {
  /** “$ 1.250.000,50” */
  text: string
  type: TypeRecord
  /** Drawn small and raised, like the sign. */
  prefix?: string
  /** A colour as it stands, in place of `color` and `intensity`. */
  ink?: ColorValue
  /** The cents are drawn small, too. */
  hasSmallCents?: boolean
  /** What of the page's width isn't the amount's: both margins, and all that lies between them beside it. */
  margins?: number
}

/** Large digits with a small raised sign. A long amount shrinks to the page's width. */
export function AmountText({
  text,
  type,
  prefix = '',
  hasSmallCents = false,
  margins = PAGE_MARGINS,
  color,
  intensity = 'strong',
  ink,
  style,
  ...rest
}: AmountTextProps) {
  const { width } = useWindowDimensions()
  const digits = text.replace(/\$\s*/, '')
  const [whole = '', cents] = hasSmallCents ? digits.split(',') : [digits]
  const needed = widthOf(whole, type.size) + widthOf(cents ?? '', type.size) / 2
  // A cut amount would be another amount.
  const scale = Math.min(1, Math.max(0.4, (Math.min(width, 640) - margins) / needed))
  const digitStyle = textStyleOf({ ...type, size: type.size * scale, letterSpacing: type.letterSpacing * scale })
  const tint = ink ? { color: ink } : undefined
  const smallStyle = [
    textStyleOf({ ...type, size: (type.size * scale) / 2, letterSpacing: 0 }),
    { marginTop: type.size * scale * 0.11 },
    tint,
  ]
  const look = { color, intensity }
  return (
    <View accessible accessibilityLabel={prefix + text} {...rest} style={[styles.row, style]}>
      <Text.Body {...look} style={smallStyle}>
        {prefix}$
      </Text.Body>
      <Text.Body {...look} numberOfLines={1} style={[digitStyle, tint]}>
        {whole}
      </Text.Body>
      {cents && (
        <Text.Body {...look} style={[smallStyle, styles.cents]}>
          ,{cents}
        </Text.Body>
      )}
    </View>
  )
}

const PAGE_MARGINS = 48

/** As the app's typeface sets it: the sign with its gap, digits, and points between them. */
const widthOf = (digits: string, size: number) => {
  const points = digits.split('.').length - 1
  return size * (0.42 + 0.63 * (digits.length - points) + 0.2 * points)
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', columnGap: 6 }, cents: { marginLeft: -4 } })
