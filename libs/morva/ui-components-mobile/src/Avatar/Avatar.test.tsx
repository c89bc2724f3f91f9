/*
 * Follows one mounted avatar through a failed picture and two new `source` records, to fix when a
 * failure is forgotten.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Avatar } from './Avatar'

test('a new picture is tried after one has failed', async () => {
  const { rerender } = await render(<Avatar.Image source={{ uri: 'https://tienda.co/1.png' }} />)
  await fireEvent(screen.getByLabelText('avatar-image'), 'error', { nativeEvent: { error: 'gone' } })
  expect(screen.getByLabelText('icon-warning')).toBeOnTheScreen()

  // The same address in a new record is the same picture.
  await rerender(<Avatar.Image source={{ uri: 'https://tienda.co/1.png' }} />)
  expect(screen.getByLabelText('icon-warning')).toBeOnTheScreen()

  // A different address clears the failure, so the picture is mounted again in place of the
  // warning.
  await rerender(<Avatar.Image source={{ uri: 'https://tienda.co/2.png' }} />)
  expect(screen.getByLabelText('avatar-image')).toBeOnTheScreen()
})
