/*
 * These tests drive the primary and ghost looks through simulated pans and the native activate
 * action, and count the calls of onSwipe. Each one that swipes must first feed the button a width,
 * since the thumb ignores moves while it has no room. Fake timers stand in for the wait after
 * which the button can be used again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { createGestureController } from 'react-native-gesture-handler/jest-utils'
import { SwipeButton } from './SwipeButton'

const layout = { nativeEvent: { layout: { width: 364, height: 48 } } }

async function open(props: Parameters<typeof SwipeButton.Primary>[0] = {}) {
  const onSwipe = jest.fn()
  await render(
    <SwipeButton.Primary testID="confirm" onSwipe={onSwipe} {...props}>
      Desliza y envía
    </SwipeButton.Primary>,
    { wrapper: GestureHandlerRootView },
  )
  const button = screen.getByRole('button', { name: 'Desliza y envía' })
  // Nothing is laid out in a test, so the width is given by hand: 364 less a thumb of 56 and two
  // gaps of 4 leaves 300.
  await fireEvent(button, 'layout', layout)
  return { onSwipe, button }
}

/** The thumb has 300 pixels to go. */
const swipe = (translationX: number) =>
  act(async () => {
    const finger = createGestureController('confirm')
    finger.begin()
    finger.activate()
    finger.update({ translationX })
    finger.end()
    // From the gestures' thread to ours.
    await jest.advanceTimersByTimeAsync(1)
  })

const activate = (button: Parameters<typeof fireEvent>[0]) =>
  fireEvent(button, 'accessibilityAction', { nativeEvent: { actionName: 'activate' } })

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a whole swipe confirms once, a short one or a tap never', async () => {
  const { onSwipe, button } = await open()
  // 150 of 300 is 0.5, short of the 0.9 that confirms.
  await swipe(150)
  await fireEvent.press(button)
  expect(onSwipe).not.toHaveBeenCalled()

  await swipe(300)
  await swipe(300)
  // The double tap shares the swipe's lock, so it can't add a second call.
  await activate(button)
  expect(onSwipe).toHaveBeenCalledTimes(1)

  // Nothing came of it, so it can be wanted again.
  await act(() => jest.advanceTimersByTimeAsync(5000))
  await swipe(300)
  expect(onSwipe).toHaveBeenCalledTimes(2)
})

test('who can’t drag confirms by a double tap of the screen reader', async () => {
  const { onSwipe, button } = await open()
  await activate(button)
  expect(onSwipe).toHaveBeenCalledTimes(1)
})

test('a disabled button takes no swipe', async () => {
  const { onSwipe, button } = await open({ disabled: true })
  await swipe(300)
  await activate(button)
  expect(onSwipe).not.toHaveBeenCalled()
})

test('a loading button has no slider', async () => {
  await render(<SwipeButton.Ghost isLoading disabled />)
  expect(screen.getByTestId('swipe-button-ghost')).toBeBusy()
  // No gesture carries this test ID while the loader is shown, so looking for it throws.
  expect(() => createGestureController('swipe-button-ghost').begin()).toThrow()
})
