/*
 * Renders the banner in both states and checks which buttons it offers and which action each one
 * calls.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { OtaUpdateBanner } from './OtaUpdateBanner'

/**
 * With given metrics the provider renders its children at once instead of waiting for a native
 * measurement.
 */
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 47, left: 0, right: 0, bottom: 34 } }

test('offers the restart only once the update is here', async () => {
  const actions = { onRestart: jest.fn(), onDismiss: jest.fn() }
  const banner = (state: 'downloading' | 'ready') => (
    <SafeAreaProvider initialMetrics={metrics}>
      <OtaUpdateBanner state={state} {...actions} />
    </SafeAreaProvider>
  )
  await render(banner('downloading'))
  expect(screen.queryAllByRole('button')).toHaveLength(0)

  await screen.rerender(banner('ready'))
  await fireEvent.press(screen.getByRole('button', { name: 'Ahora no' }))
  // Checked between the two presses, this shows that dismissing doesn't restart; the final counts
  // alone couldn't tell swapped buttons apart.
  expect(actions.onRestart).not.toHaveBeenCalled()
  await fireEvent.press(screen.getByRole('button', { name: 'Reiniciar' }))
  expect(actions.onDismiss).toHaveBeenCalledTimes(1)
  expect(actions.onRestart).toHaveBeenCalledTimes(1)
})
