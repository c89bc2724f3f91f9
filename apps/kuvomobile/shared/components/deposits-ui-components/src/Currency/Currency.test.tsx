/*
 * Checks the texts that both families of amounts show, what screen readers are told, and the size
 * of the cents. Amounts come from the real formatter, except the hidden one, which is written out
 * by hand with stars.
 */
import { getDetailedCurrency } from '@kuvo/currency-util-format'
import { fontSize, textStyleOf } from '@kuvo/ui-theme'
import { render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Text, type TextProps } from 'react-native'
import { Currency } from './Currency'
import { CurrencyV2 } from './CurrencyV2'
import { getDecimalsStyle } from './getDecimalsStyle'

const { formatted } = getDetailedCurrency(1234.5)
/**
 * Has no cents to show, so its case expects no text after the whole amount.
 */
const whole = getDetailedCurrency(5000).formatted
const hidden = { default: '$ *.***', full: '$ *.***,**', integer: '*.***', decimals: '**' }

/** Every text in its order, without the empty ones. */
const texts = () =>
  screen
    .getAllByText(/./)
    .map(({ props }) => [(props as TextProps).children].flat().join(''))
    .map((text) => text.replace(/\u00a0/g, ' '))

// Each case lists the separate texts in order. Currency puts a space after its prefix, while
// CurrencyV2 adds none and joins prefix and amount when on one line. With no amount at all, a 0 is
// shown. In the hero size the currency sign becomes a text of its own.
test.each<[ReactElement, string[]]>([
  [<CurrencyV2.Title formatted={formatted} />, ['$ 1.234', ',50']],
  [<CurrencyV2.Title formatted={whole} prefix="+" />, ['+', '$ 5.000']],
  [<CurrencyV2.Body formatted={formatted} prefix="-" isOneLine />, ['-$ 1.234,50']],
  [<CurrencyV2.Legal />, ['0']],
  [<CurrencyV2.Display formatted={hidden} />, ['$ *.***', ',**']],
  [<Currency.Main formatted={formatted} prefix="-" />, ['- ', '$ 1.234', ',50']],
  [<Currency.Body formatted={formatted} prefix="-" isOneLine />, ['- ', '$ 1.234,50']],
  // As the number of its page.
  [<Currency.Main formatted={formatted} style={textStyleOf(fontSize.moneyHero)} />, ['$', '1.234', ',50']],
])('an amount shows its texts (%#)', async (amount, expected) => {
  await render(amount)
  expect(texts()).toEqual(expected)
})

test('a screen reader hears an amount in one go, and nothing of a hidden one', async () => {
  await render(
    <>
      <CurrencyV2.Title formatted={formatted} prefix="-" />
      <Currency.Main formatted={hidden} />
      <Currency.Main formatted={hidden} style={textStyleOf(fontSize.moneyHero)} />
      <Text>
        <CurrencyV2.Body formatted={hidden} isOneLine />
      </Text>
    </>,
  )
  // The formatter puts a no-break space after the sign. Only the text helper above turns it into a
  // plain one, so the label is matched with the original.
  expect(screen.getByLabelText('-$\u00a01.234,50')).toBeOnTheScreen()
  // One for each hidden amount: the normal row, the hero size and the one inside a sentence.
  expect(screen.getAllByLabelText('Valor oculto')).toHaveLength(3)
})

test('cents are a little more than half as high as their amount', () => {
  const { fontSize, lineHeight } = getDecimalsStyle('16px', '150%')
  // 16 * 0.55 = 8.8 for the size, and 1.5 * 8.8 * 1.55 = 20.46 for the line height. The units in
  // the arguments are dropped when they are parsed.
  expect([fontSize, lineHeight]).toEqual([expect.closeTo(8.8), expect.closeTo(20.46)])
})
