/*
 * Drives the real provider, queue and toasts with fake timers. A small component inside the
 * provider hands the queue out to the tests, which then act on it as a screen would and look at
 * both the drawn toasts and the queue's entries.
 */
import { act, render, screen } from '@testing-library/react-native'
import { type ComponentProps, use } from 'react'
import { DeviceEventEmitter, Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { DEFAULT_TOASTS_BOTTOM_OFFSET } from '../constants'
import { ToastProvider } from './ToastProvider'
import { type ToastEntry, type Toasts, ToastsContext } from './ToastsContext'

/**
 * Replaced at each render of `Screen`, so after an `act` it holds the latest state. Read it anew
 * instead of keeping `queue.toasts` in a variable.
 */
let queue: Toasts

function Screen() {
  queue = use(ToastsContext)
  return null
}

/**
 * `SafeAreaProvider` draws its children only once it knows the insets, and no native side measures
 * them in a test. The bottom inset of 34 counts in the keyboard cases.
 */
const metrics: ComponentProps<typeof SafeAreaProvider>['initialMetrics'] = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
}

async function open() {
  await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ToastProvider>
        <Screen />
      </ToastProvider>
    </SafeAreaProvider>,
  )
}

const show = (toast: ToastEntry) => act(() => queue.showToast(toast))
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a toast leaves by itself, leaves nothing behind and reports its end once', async () => {
  await open()
  const onExitComplete = jest.fn()
  await show({ id: 'undo', message: 'Quitaste la lámpara', onExitComplete })
  // Just short of the default 3000 ms; the next 1000 ms cover the rest and the fade.
  await pass(2900)
  expect(screen.getByTestId('toast-undo')).toBeOnTheScreen()

  await pass(1000)
  expect(screen.queryByTestId('toast-undo')).toBeNull()
  expect(onExitComplete).toHaveBeenCalledTimes(1)
  // A toast that has left by itself draws nothing, but its entry stays in the queue until
  // `removeToast` is called.
  expect(queue.toasts).toHaveLength(1)

  // This asks the same toast to leave a second time; the count below shows that its end isn't
  // reported again.
  await act(() => queue.removeToast('undo'))
  await pass(1000)
  expect(queue.toasts).toHaveLength(0)
  expect(onExitComplete).toHaveBeenCalledTimes(1)
})

test('toasts without an id get one each; those with the same id leave together', async () => {
  await open()
  await show({ message: 'Uno' })
  await show({ message: 'Dos' })
  expect(new Set(queue.toasts.map(({ id }) => id)).size).toBe(2)

  await show({ id: 'same', message: 'Tres' })
  await show({ id: 'same', message: 'Cuatro' })
  await act(() => queue.removeToast('same'))
  // The same 450 ms after which `removeToast` deletes the entries.
  await pass(450)
  expect(queue.toasts.map(({ message }) => message)).toEqual(['Uno', 'Dos'])
})

test('while suppressed there are no toasts, and none comes back', async () => {
  await open()
  const onExitComplete = jest.fn()
  await show({ message: 'Uno', onExitComplete })
  await act(() => queue.suppressToasts())
  await show({ message: 'Dos' })
  await act(() => queue.restoreToasts())
  await pass(4000)
  expect(queue.toasts).toEqual([])
  // Suppressing empties the queue at once, so the toast unmounts without an exit and its timer is
  // cleared.
  expect(onExitComplete).not.toHaveBeenCalled()

  await show({ message: 'Tres' })
  expect(screen.getByText('Tres')).toBeOnTheScreen()
})

test('a message that isn’t a text is drawn as it is', async () => {
  await open()
  await show({ message: <Text>Deshacer</Text>, variant: 'error' })
  expect(screen.getByText('Deshacer')).toBeOnTheScreen()
})

// With an inset of 34, a keyboard of 336 reaches 302 into the safe area, and 302 + 34 + 16 gives
// 352. A bar of 20 reaches 0, which would give 50, and the larger default offset wins.
test.each([
  ['a keyboard', 336, 336 + 16],
  ['a bar lower than the safe area', 20, DEFAULT_TOASTS_BOTTOM_OFFSET],
])('toasts stay above %s', async (_name, height, expected) => {
  await open()
  const keyboard = (event: string) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { height, screenX: 0, screenY: 0, width: 390 } }))
  await keyboard('keyboardWillShow')
  expect(queue.keyboardBottomOffset).toBe(expected)
  await keyboard('keyboardWillHide')
  expect(queue.keyboardBottomOffset).toBe(DEFAULT_TOASTS_BOTTOM_OFFSET)
})
