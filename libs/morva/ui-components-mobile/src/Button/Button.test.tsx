/*
 * Checks a button's fill, measures and response to a press in its different states. The expected
 * colours are read from the light theme, so a change of palette doesn't break the tests, but a
 * change of tone does.
 */
import { LightTheme } from '@kuvo/ui-theme'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Icon } from '../Icon'
import { Button } from './Button'

const { background } = LightTheme.color

// Columns: title, props, expected fill, expected number of presses. The last row fixes the
// precedence: loading wins over disabled for the fill.
test.each([
  ['at rest', {}, background.interactive.default, 1],
  ['disabled', { disabled: true }, background.neutral.strong, 0],
  ['loading', { isLoading: true }, background.interactive.stronger, 0],
  ['disabled and loading', { disabled: true, isLoading: true }, background.interactive.stronger, 0],
])('a primary button %s', async (_, props, backgroundColor, presses) => {
  const onPress = jest.fn()
  await render(
    <Button.Primary onPress={onPress} {...props}>
      Pagar
    </Button.Primary>,
  )
  // Found by name in the loading rows too, so the button must keep its accessible name while the
  // loader shows.
  const button = screen.getByRole('button', { name: 'Pagar' })
  expect(button).toHaveStyle({ backgroundColor, minHeight: 48 })
  await fireEvent.press(button)
  expect(onPress).toHaveBeenCalledTimes(presses)
})

test('a loading button hides its label behind the loader', async () => {
  await render(<Button.Secondary isLoading>Pagar</Button.Secondary>)
  expect(screen.queryByText('Pagar')).toBeNull()
})

test('an icon-only navigation button is square and keeps no room for a label', async () => {
  await render(<Button.Tertiary isSquare size="md" iconLeft={<Icon name="close" />} testID="exit-button" />)
  expect(screen.getByTestId('exit-button')).toHaveStyle({ minHeight: 40, paddingHorizontal: 8 })
  // `Tertiary` is the look that draws no empty label; the others would put a blank text beside the
  // icon.
  expect(screen.queryByText('')).toBeNull()
})
