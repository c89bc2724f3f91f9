/*
 * Checks that an inner frame draws its border only when the outer one has none.
 */
import { render, screen } from '@testing-library/react-native'
import { FieldFrame } from './FieldFrame'

test.each([
  ['a frame inside a drawn one leaves the drawing to it', undefined, undefined],
  ['a frame inside a bare one draws itself', { borderWidth: 0 }, 1],
])('%s', async (_, outer, borderWidth) => {
  // The outer frame's style alone decides; the inner one is the same in both cases.
  await render(
    <FieldFrame style={outer}>
      <FieldFrame testID="inner" status="error" />
    </FieldFrame>,
  )
  expect(screen.getByTestId('inner')).toHaveStyle({ borderWidth })
})
