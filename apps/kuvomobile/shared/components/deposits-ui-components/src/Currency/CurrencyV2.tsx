/*
 * Builds amount components on top of the kit's text components, keeping the variants of each. An
 * amount takes one of three forms, tested in this order: a single text on one line, the hero
 * amount for very large styles, or a row with smaller cents. The size table given to the factory
 * must match the variants of its text component, because the cents are scaled from it.
 */
import { Text, type TextProps } from '@kuvo/ui-kit'
import { fontSize, type TypeRecord } from '@kuvo/ui-theme'
import type { ComponentType } from 'react'
import { type MoneyProps, partsOf } from './formatted'
import { getDecimalsStyle } from './getDecimalsStyle'
import { HeroAmount, isHero } from './HeroAmount'
import { Row } from './Row'
import { useSpokenAmount } from './useSpokenAmount'

/**
 * NoInfer keeps the usual variant from widening the type, so naming one that the size table lacks
 * is a type error.
 */
function createCurrency<Variant extends string>(
  KitText: ComponentType<TextProps & { variant?: Variant }>,
  sizes: Record<Variant, TypeRecord>,
  usual: NoInfer<Variant>,
) {
  return function CurrencyV2({
    formatted,
    isOneLine = false,
    prefix = '',
    margins,
    ...rest
  }: MoneyProps & { variant?: Variant }) {
    const spoken = useSpokenAmount({ formatted, prefix })
    const { whole, full, cents } = partsOf(formatted)
    // In a title's size it is still no heading.
    const text = { accessibilityRole: undefined, ...rest }
    // Returns a bare text instead of a row, so that it can stand within another text and wrap with
    // the sentence.
    if (isOneLine)
      return (
        <KitText accessibilityLabel={spoken} {...text}>
          {prefix + full}
        </KitText>
      )
    if (isHero(text.style)) return <HeroAmount formatted={formatted} prefix={prefix} margins={margins} {...text} />
    // A variant that isn't in the table falls back to the usual one. The table holds line height
    // as a ratio, while the cents helper expects percent, so 1.5 is passed on as 150.
    const { size, lineHeight } = sizes[text.variant ?? usual] ?? sizes[usual]
    return (
      <Row accessible accessibilityLabel={spoken}>
        {prefix ? <KitText {...text}>{prefix}</KitText> : null}
        <KitText {...text}>{whole}</KitText>
        {cents ? (
          <KitText {...text} style={[text.style, getDecimalsStyle(size, lineHeight * 100)]}>
            {cents}
          </KitText>
        ) : null}
      </Row>
    )
  }
}

const { titleScreen, titleSection, titleSubsection, titleGroup, titleBody, titleCaption } = fontSize

/** Amounts in the sizes of the kit's texts. */
export const CurrencyV2 = {
  Body: createCurrency(
    Text.Body,
    { default: fontSize.body, body: fontSize.body, large: fontSize.bodyLarge },
    'default',
  ),
  Display: createCurrency(Text.Display, { default: fontSize.display, large: fontSize.displayLarge }, 'default'),
  Interactive: createCurrency(
    Text.Interactive,
    { default: fontSize.interaction, large: fontSize.interactionLarge },
    'default',
  ),
  Legal: createCurrency(Text.Legal, { default: fontSize.legal }, 'default'),
  Title: createCurrency(
    Text.Title,
    {
      screen: titleScreen,
      section: titleSection,
      subsection: titleSubsection,
      group: titleGroup,
      body: titleBody,
      caption: titleCaption,
    },
    'body',
  ),
}
