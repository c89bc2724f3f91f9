import { fireEvent, render, screen } from '@testing-library/react-native'
import { Checkbox } from '..'

test('shows a press at once, and follows the screen when it decides otherwise', async () => {
  const onValueChange = jest.fn()
  const { rerender } = await render(<Checkbox value={false} onValueChange={onValueChange} />)

  await fireEvent.press(screen.getByRole('checkbox'))
  expect(onValueChange).toHaveBeenLastCalledWith(true)
  expect(screen.getByRole('checkbox')).toBeChecked()

  await rerender(<Checkbox value onValueChange={onValueChange} />)
  await rerender(<Checkbox value={false} onValueChange={onValueChange} />)
  expect(screen.getByRole('checkbox')).not.toBeChecked()
})

test('a disabled box ignores presses', async () => {
  const onValueChange = jest.fn()
  await render(<Checkbox value disabled onValueChange={onValueChange} />)
  await fireEvent.press(screen.getByRole('checkbox'))
  expect(onValueChange).not.toHaveBeenCalled()
  expect(screen.getByRole('checkbox')).toBeChecked()
})
