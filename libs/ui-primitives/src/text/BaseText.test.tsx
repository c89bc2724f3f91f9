/*
 * Renders `BaseText` and reads its flattened style to check the room that a pressable text gets.
 */
import { render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { BaseText } from './BaseText'

test('a pressable text is a fingertip high and takes no more place than its words', async () => {
  await render(
    <BaseText onPress={jest.fn()} style={{ lineHeight: 20, marginVertical: 8 }}>
      Ver términos
    </BaseText>,
  )
  const { lineHeight, paddingTop, paddingBottom, marginTop, marginBottom } = StyleSheet.flatten(
    screen.getByRole('link').props.style,
  )
  // The reach is (44 − 20) / 2 = 12 on either side: 20 + 12 + 12.
  expect(lineHeight + paddingTop + paddingBottom).toBe(44)
  // The margin of 8 becomes 8 − 12 = −4, and 12 − 4 leaves 8.
  expect([paddingTop + marginTop, paddingBottom + marginBottom]).toEqual([8, 8])
})

test('a link in a sentence doesn’t lie over those of the next line', async () => {
  await render(
    <BaseText>
      Lee los <BaseText onPress={jest.fn()}>términos</BaseText>
    </BaseText>,
  )
  // Words beside an element arrive as an array, so the outer text provides the sentence context.
  expect(StyleSheet.flatten(screen.getByRole('link').props.style)?.paddingTop).toBeUndefined()
})
