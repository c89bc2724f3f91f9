/*
 * Builds three amount components from one factory, which differ in title variant and in the style
 * of their cents. Each splits the formatted amount into texts in a row, or hands over to the hero
 * amount when the given style is large enough. The row is a single element for screen readers,
 * with the spoken amount as its label.
 */
import { Text } from '@kuvo/ui-kit'
import { type KuvoTheme, useTheme } from '@kuvo/ui-theme'
import { StyleSheet, type TextStyle, View } from 'react-native'
import { type MoneyProps, partsOf } from './formatted'
import { HeroAmount, isHero } from './HeroAmount'
import { useSpokenAmount } from './useSpokenAmount'

function createCurrency(variant: 'screen' | 'section' | 'group', decimalStyle: (theme: KuvoTheme) => TextStyle) {
  return function Currency({ formatted, isOneLine = false, prefix, margins, ...text }: MoneyProps) {
    const theme = useTheme()
    // All hooks run before the early return for the hero size, so their order stays the same when
    // the style changes.
    const spoken = useSpokenAmount({ formatted, prefix })
    const { whole, full, cents } = partsOf(formatted)
    // One-line amounts are never drawn as a hero, however large their style.
    if (!isOneLine && isHero(text.style)) {
      return <HeroAmount formatted={formatted} prefix={prefix} margins={margins} {...text} />
    }
    return (
      <View accessible accessibilityLabel={spoken} style={styles.row}>
        {prefix ? <Text.Title {...text} variant={variant}>{`${prefix} `}</Text.Title> : null}
        <Text.Title {...text} variant={variant}>
          {isOneLine ? full : whole}
        </Text.Title>
        {!isOneLine && (
          <Text.Title {...text} style={[text.style, decimalStyle(theme)]}>
            {cents}
          </Text.Title>
        )}
      </View>
    )
  }
}

/** Amounts in three sizes. */
export const Currency = {
  Main: createCurrency('screen', ({ font }) => ({ fontSize: font.title.group.fontSize })),
  Title: createCurrency('section', ({ font }) => ({ fontSize: font.body.default.fontSize })),
  Body: createCurrency('group', ({ font, spacing }) => ({
    fontSize: font.legal.default.fontSize,
    lineHeight: spacing[12],
  })),
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
