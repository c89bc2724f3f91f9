/*
 * Checks that a checkbox shows a press before its caller answers, and that a disabled one ignores
 * it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Checkbox } from './Checkbox'

/**
 * A function, so that each assertion looks the box up again after the latest render.
 */
const box = () => screen.getByRole('checkbox')

test('a press shows at once, and a later value of the caller wins', async () => {
  const onValueChange = jest.fn()
  const { rerender } = await render(<Checkbox value onValueChange={onValueChange} />)
  await fireEvent.press(box())
  expect(onValueChange).toHaveBeenCalledWith(false)
  // `value` is still true at this point; the box shows its own state.
  expect(box()).not.toBeChecked()

  await rerender(<Checkbox value={false} onValueChange={onValueChange} />)
  await rerender(<Checkbox value onValueChange={onValueChange} />)
  expect(box()).toBeChecked()
})

test('a disabled checkbox keeps its state', async () => {
  const onValueChange = jest.fn()
  await render(<Checkbox value disabled onValueChange={onValueChange} />)
  await fireEvent.press(box())
  expect(onValueChange).not.toHaveBeenCalled()
  expect(box()).toBeChecked()
})
