/*
 * Takes one mounted `TextExpandible` through several texts and presses. The steps build on each
 * other, since the open or closed state outlives each `rerender`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { TextExpandible } from './TextExpandible'

test('a long text opens and closes, and is always the current one', async () => {
  const { rerender } = await render(<TextExpandible text="Paga el lunes" maxCharacters={4} />)
  expect(screen.getByText('Paga...')).toBeOnTheScreen()

  await fireEvent.press(screen.getByRole('button'))
  expect(screen.getByText('Paga el lunes')).toBeOnTheScreen()

  // Still open from the press before, so the new text shows whole.
  await rerender(<TextExpandible text="Paga el martes" maxCharacters={4} />)
  expect(screen.getByText('Paga el martes')).toBeOnTheScreen()

  // This press closes it, and the next text is cut after four characters: “Gana más” gives
  // “Gana...”.
  await fireEvent.press(screen.getByRole('button'))
  await rerender(<TextExpandible text="Gana más" maxCharacters={4} />)
  expect(screen.getByText('Gana...')).toBeOnTheScreen()

  // Four characters are not more than the limit of 4, so there is neither a cut nor a button.
  await rerender(<TextExpandible text="Gana" maxCharacters={4} />)
  expect(screen.getByText('Gana')).toBeOnTheScreen()
  expect(screen.queryByRole('button')).toBeNull()
})
