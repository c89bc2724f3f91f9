import { renderScreen } from '@kuvo/render-screen'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { useLoadingBar } from './useLoadingBar'
import { Waiting } from './Waiting'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

test('whoever has waited for two minutes can ask why', async () => {
  await renderScreen(() => <Waiting title="Revisamos" description="" />, { Wrapper: ModalProvider })
  await pass(119)
  expect(screen.queryByText('¿Por qué tarda?')).toBeNull()
  await pass(2)
  await fireEvent.press(screen.getByText('¿Por qué tarda?'))
  expect(await screen.findByTestId('still-loading-modal')).toBeOnTheScreen()
  await fireEvent.press(screen.getByTestId('close-button'))
  await pass(2)
  expect(screen.queryByTestId('still-loading-modal')).toBeNull()
})

test('the bar creeps on, and leaves the end to whoever knows that it has come', async () => {
  let bar: ReturnType<typeof useLoadingBar> | undefined
  await renderScreen(() => {
    bar = useLoadingBar()
    return null
  })
  const at = () => Math.round(bar?.progress.get() ?? -1)
  expect(at()).toBe(0)
  await pass(6.5)
  expect(at()).toBe(50)
  await pass(120)
  expect(at()).toBe(85)
  await act(async () => bar?.setProgress(140))
  await pass(20)
  expect(at()).toBe(100)
})
