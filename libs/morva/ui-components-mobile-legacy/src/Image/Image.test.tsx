import { fireEvent, render, screen } from '@testing-library/react-native'
import { Image, type ImageProps } from './Image'
import { Images } from './Images'

const placeholders = Images.PLACEHOLDER_SIZE_IMAGES
const remote = { uri: 'https://tienda.co/nevera.png' }

const picture = () => screen.getByTestId('picture')
const shown = () => [picture().props.source].flat()[0]

async function draw(props: ImageProps) {
  await render(<Image testID="picture" {...props} />)
  return shown()
}

test.each([
  ['an empty address', { source: { uri: null } }, placeholders.md],
  ['no source', {}, placeholders.md],
  ['a size of the table', { size: 64 }, placeholders.lg],
  ['a size outside of the table', { size: 48 }, placeholders.md],
  ['a placeholder size', { placeholderSize: 'xxl' }, placeholders.xxl],
  ['a placeholder of its own', { customPlaceHolder: Images.AvatarTest, size: 64 }, Images.AvatarTest],
])('with %s the placeholder shows', async (_, props: ImageProps, placeholder) => {
  expect(await draw(props)).toEqual(await draw({ defaultSource: placeholder }))
})

test('a failed picture gives way to the fallback, and a new source is tried', async () => {
  await draw({ source: remote })
  expect(shown()).toMatchObject(remote)
  await fireEvent(picture(), 'error', { nativeEvent: { error: 'gone' } })
  expect(shown()).not.toMatchObject(remote)

  const next = { uri: 'https://tienda.co/estufa.png' }
  await screen.rerender(<Image testID="picture" source={next} />)
  expect(shown()).toMatchObject(next)
})

test('a screen that handles failures keeps its source', async () => {
  const onError = jest.fn()
  await draw({ source: remote, onError })
  await fireEvent(picture(), 'error', { nativeEvent: { error: 'gone' } })
  expect(onError).toHaveBeenCalledTimes(1)
  expect(shown()).toMatchObject(remote)
})
