import { KuvoV2Light as tokens } from '@kuvo/ui-theme'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Button } from './Button'

test.each([{ disabled: true }, { isDisabled: true }])('a button with %j ignores presses', async (props) => {
  const onPress = jest.fn()
  await render(
    <Button onPress={onPress} {...props}>
      Pagar
    </Button>,
  )
  await fireEvent.press(screen.getByRole('button'))
  expect(onPress).not.toHaveBeenCalled()
})

test('the chosen button of a group takes the group’s own type', async () => {
  const typographyProps = {
    text: {
      default: { color: 'ColorTextBaseWeak', variant: 'TitleSmDefault', size: 'xs' },
      selected: { color: 'ColorTextPrimaryDefault', variant: 'TitleSmDefault', size: 'xs' },
    },
  } as const
  const option = (name: string, isSelected: boolean) => (
    <Button variant="unstyled" typographyProps={typographyProps} isSelected={isSelected}>
      {name}
    </Button>
  )
  await render(
    <>
      {option('Compras', true)}
      {option('Pagos', false)}
    </>,
  )
  expect(screen.getByText('Compras')).toHaveStyle({ color: tokens.ColorTextPrimaryDefault, fontSize: 14 })
  expect(screen.getByText('Pagos')).toHaveStyle({ color: tokens.ColorTextBaseWeak, fontSize: 14 })
})
