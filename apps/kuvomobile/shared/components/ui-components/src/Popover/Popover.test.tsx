/*
 * Checks when a hint appears, what closes it and what it can point at. Fake timers stand in for
 * the wait before the bubble shows, so each test must move the clock before it looks.
 */
import { HintLayer } from '@kuvo/ui-primitives'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentProps, type ComponentRef, createRef } from 'react'
import { Text, View } from 'react-native'
import { Popover } from './Popover'

/**
 * Visible by default; each test adds what it points at and overrides the rest.
 */
const hint = (props: Partial<ComponentProps<typeof Popover.Root>>) => (
  <Popover.Root isVisible {...props}>
    <Text>Aquí ves tus bolsillos</Text>
  </Popover.Root>
)
const isShown = () => screen.queryByText('Aquí ves tus bolsillos') !== null

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a hint shows only once what it points at is there', async () => {
  const anchor = createRef<ComponentRef<typeof View>>()
  const onRequestClose = jest.fn()
  await render(
    <>
      <View ref={anchor} />
      {hint({ from: anchor, onRequestClose, animationConfig: { delay: 800 } })}
    </>,
  )
  // The delay is 800 ms: after 700 the hint is still hidden, and after 200 more, at 900, it is
  // there.
  await act(() => jest.advanceTimersByTime(700))
  expect(isShown()).toBe(false)
  await act(() => jest.advanceTimersByTime(200))
  expect(isShown()).toBe(true)
  await fireEvent.press(screen.getByTestId('popover-close-button'))
  expect(onRequestClose).toHaveBeenCalledTimes(1)
})

test('a press beside a hint closes it, and goes on to what was pressed', async () => {
  const onRequestClose = jest.fn()
  // The caller decides about `isVisible`, so the test draws the page again with false, as a screen
  // would after `onRequestClose`.
  const page = (isVisible: boolean) => (
    <HintLayer>
      <Text>Seguridad</Text>
      {hint({ from: <View key="anchor" />, isVisible, onRequestClose })}
    </HintLayer>
  )
  const { rerender } = await render(page(true))
  await act(() => jest.advanceTimersByTime(100))
  expect(isShown()).toBe(true)
  // A touch on the hint itself must not count as one beside it.
  await fireEvent(screen.getByText('Aquí ves tus bolsillos'), 'startShouldSetResponderCapture')
  expect(onRequestClose).not.toHaveBeenCalled()
  // False means that the layer doesn't claim the touch, so it can still reach the text below,
  // although the hint has asked to close.
  expect(await fireEvent(screen.getByText('Seguridad'), 'startShouldSetResponderCapture')).toBe(false)
  expect(onRequestClose).toHaveBeenCalledTimes(1)
  await rerender(page(false))
  expect(isShown()).toBe(false)
})

// The second reference is never attached to a view and stays null, so it counts as nothing to
// point at. An element is drawn by the popover itself and needs no reference from the caller.
test.each([
  ['nothing', undefined, false],
  ['a view that isn’t drawn', createRef<ComponentRef<typeof View>>(), false],
  ['an element', <View key="anchor" />, true],
])('pointing at %s', async (_name, from, expected) => {
  await render(hint({ from }))
  await act(() => jest.advanceTimersByTime(100))
  expect(isShown()).toBe(expected)
})
