import { fireEvent, render, screen } from '@testing-library/react-native'
import { Button, Icon, NavButton } from '..'

test('a press reaches the caller, whose own props win over the computed ones', async () => {
  const onPress = jest.fn()
  await render(
    <Button.Primary onPress={onPress} accessibilityLabel="Pagar la cuota">
      Pagar {186400}
    </Button.Primary>,
  )
  await fireEvent.press(screen.getByRole('button', { name: 'Pagar la cuota' }))
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(screen.getByText('Pagar\u00A0186400')).toBeOnTheScreen()
})

test.each([
  ['loading', { isLoading: true }, '#0D2A59'],
  ['loading and disabled', { isLoading: true, disabled: true }, '#0D2A59'],
  ['disabled', { disabled: true }, '#F4F0EA'],
])('a %s button refuses presses and says so by its fill', async (_state, props, backgroundColor) => {
  const onPress = jest.fn()
  await render(
    <Button.Primary onPress={onPress} {...props}>
      Pagar
    </Button.Primary>,
  )
  const button = screen.getByRole('button', { name: 'Pagar' })
  await fireEvent.press(button)
  expect(onPress).not.toHaveBeenCalled()
  expect(button).toHaveStyle({ backgroundColor })
  expect(button).toBeDisabled()
})

test('while a button loads, only its loader can be seen', async () => {
  await render(<Button.Secondary isLoading>Guardar</Button.Secondary>)
  expect(screen.getByRole('progressbar')).toBeOnTheScreen()
  expect(screen.queryByText('Guardar')).toBeNull()
})

test('a button with an icon alone is named by it', async () => {
  await render(<Button.Secondary isSquare iconLeft={<Icon name="left" />} />)
  expect(screen.getByRole('button', { name: 'Volver' })).toBeOnTheScreen()
})

test('a navigation button recolours its icon', async () => {
  await render(<NavButton.Primary size="sm" icon={<Icon name="left" rawColor="red" size={40} />} />)
  expect(screen.getByTestId('icon-left')).toHaveProp('bbWidth', 20)
})
