/*
 * Checks when the cart badge changes its number: after the animation if one runs, at once if not.
 * Both tests rerender the same icon with a new count and flag, as a parent would, and count the
 * reported starts.
 */
import { act, render, screen } from '@testing-library/react-native'
import { CustomCartBottomTabIcon } from './CustomCartBottomTabIcon'

const onStartAnimation = jest.fn()

const icon = (itemQuantity: number, playAnimation: boolean) => (
  <CustomCartBottomTabIcon
    focused={false}
    focusedIcon="shopping-cart-filled"
    defaultIcon="shopping-cart"
    itemQuantity={itemQuantity}
    playAnimation={playAnimation}
    onStartAnimation={onStartAnimation}
  />
)

// The mock is shared, so calls left over from one test would spoil the count in the next.
beforeEach(() => {
  jest.useFakeTimers()
  onStartAnimation.mockClear()
})
afterEach(() => jest.useRealTimers())

test('the badge takes the new count when the item has landed in the cart', async () => {
  const { rerender } = await render(icon(1, false))
  await rerender(icon(2, true))
  expect(onStartAnimation).toHaveBeenCalledTimes(1)
  expect(screen.getByText('1')).toBeOnTheScreen()

  await act(() => jest.advanceTimersByTime(2000))
  expect(screen.getByText('2')).toBeOnTheScreen()
})

// The only start comes from 10 with the flag set. A count of 0 starts none, and its badge goes
// once the flag is off.
test('without an animation the badge follows at once', async () => {
  const { rerender } = await render(icon(9, false))
  expect(screen.getByText('9')).toBeOnTheScreen()
  await rerender(icon(10, true))
  await rerender(icon(10, false))
  expect(screen.getByText('9+')).toBeOnTheScreen()
  await rerender(icon(0, true))
  await rerender(icon(0, false))
  expect(screen.queryByText(/\d/)).toBeNull()
  expect(onStartAnimation).toHaveBeenCalledTimes(1)
})
