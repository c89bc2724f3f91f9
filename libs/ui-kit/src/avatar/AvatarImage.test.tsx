import { fireEvent, render, screen } from '@testing-library/react-native'
import { Avatar } from '..'

const failed = 'Image failed to load'

test('a picture that fails leaves a mark, and the next one gets its own chance', async () => {
  const { rerender } = await render(<Avatar.Image source={{ uri: 'https://img.test/a.png' }} />)
  await fireEvent(screen.getByLabelText('avatar-image'), 'error', { nativeEvent: { error: 'gone' } })
  expect(screen.getByLabelText(failed)).toBeOnTheScreen()

  await rerender(<Avatar.Image source={{ uri: 'https://img.test/a.png' }} />)
  expect(screen.getByLabelText(failed)).toBeOnTheScreen()

  await rerender(<Avatar.Image source={{ uri: 'https://img.test/b.png' }} />)
  expect(screen.queryByLabelText(failed)).toBeNull()
})

test('a fallback takes the place of the picture that failed', async () => {
  await render(<Avatar.Image source={{ uri: 'https://img.test/a.png' }} fallbackSource={7} />)
  await fireEvent(screen.getByLabelText('avatar-image'), 'error', { nativeEvent: { error: 'gone' } })
  expect(screen.queryByLabelText(failed)).toBeNull()
  expect(screen.getByLabelText('avatar-image')).toBeOnTheScreen()
})
