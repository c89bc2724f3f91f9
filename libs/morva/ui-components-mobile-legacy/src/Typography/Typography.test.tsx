/*
 * Checks which theme colours a text and how nested texts share presses.
 */
import { KuvoThemeProvider, KuvoV1Dark, kuvoTheme } from '@kuvo/ui-theme'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Typography } from './Typography'
import { TypographyVariant } from './vocabulary'

test('the provider’s theme wins over a text’s own, which counts outside of a provider', async () => {
  const text = (
    <Typography color="ColorTextPrimaryDefault" theme={KuvoV1Dark}>
      Tu cupo
    </Typography>
  )
  // The same element is drawn twice, first bare and then inside a provider, so the surroundings
  // alone explain the change of colour.
  const { rerender } = await render(text)
  expect(screen.getByText('Tu cupo')).toHaveStyle({ color: KuvoV1Dark.ColorTextPrimaryDefault })
  await rerender(<KuvoThemeProvider>{text}</KuvoThemeProvider>)
  expect(screen.getByText('Tu cupo')).toHaveStyle({ color: kuvoTheme.ColorTextPrimaryDefault })
})

test('a link inside a text reacts to its own words only, and text keeps its size', async () => {
  const [onText, onLink] = [jest.fn(), jest.fn()]
  await render(
    <Typography variant={TypographyVariant.BodySmDefault} onPress={onText} testID="text">
      Acepto los <Typography onPress={onLink}>términos</Typography>
    </Typography>,
  )
  await fireEvent.press(screen.getByText('términos'))
  // Counts in the order text, link: the press on the inner words must not reach the outer handler.
  expect([onText, onLink].map((handler) => handler.mock.calls.length)).toEqual([0, 1])
  // `Typography` sets no `allowFontScaling` itself, so the value comes from `BaseText`.
  expect(screen.getByTestId('text').props.allowFontScaling).toBe(false)
})
