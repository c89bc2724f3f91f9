import { AmountText } from '@kuvo/ui-components'
import { fontSize, fontWeight } from '@kuvo/ui-theme'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { type MoneyProps, partsOf } from './formatted'
import { useSpokenAmount } from './useSpokenAmount'

/** A style of this size makes an amount the number of its page. */
export const isHero = (style: StyleProp<TextStyle>) =>
  (StyleSheet.flatten(style)?.fontSize ?? 0) >= fontSize.moneyLarge.size

/** With a raised sign and cents, and never wider than the page. */
export function HeroAmount({ formatted, prefix, margins, color, intensity = 'strong', style, testID }: MoneyProps) {
  const spoken = useSpokenAmount({ formatted, prefix })
  const { whole, cents } = partsOf(formatted)
  const { fontSize: size = 0, lineHeight = size, letterSpacing = 0, color: ink } = StyleSheet.flatten(style) ?? {}
  return (
    <AmountText
      text={whole + cents}
      type={{ size, lineHeight: lineHeight / size, letterSpacing, fontWeight: fontWeight.medium }}
      prefix={prefix}
      hasSmallCents
      margins={margins}
      color={color}
      intensity={intensity}
      ink={ink}
      accessibilityLabel={spoken}
      testID={testID}
    />
  )
}
