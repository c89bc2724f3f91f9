/*
 * Checks which statuses draw a warning, and that closing one passes on the id of its method.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { MethodAvailabilityStatuses, MethodsStatuses } from './MethodsStatuses'

test('only what is down or degraded warns, for as long as its owner shows it', async () => {
  const close = jest.fn()
  // One method for each known status, all asking for a warning, so the status alone decides.
  const methods = Object.values(MethodAvailabilityStatuses).map((status) => ({
    id: status,
    name: `Medio ${status}`,
    status,
    visibleToast: true,
  }))
  await render(
    <MethodsStatuses
      methods={[...methods, { id: 'closed', name: 'Cerrado', status: 'UNAVAILABLE' }]}
      onCloseToast={(id) => () => close(id)}
      translationNamespace="feature-module-cash-out"
    />,
  )
  expect(screen.getAllByText(/Medio/).map(({ props }) => String(props.children))).toEqual([
    'Medio PARTIAL_AVAILABILITY está fallando a ratos.',
    'Medio UNAVAILABLE no está funcionando.',
  ])
  // The warnings keep the order of the methods, so the second button belongs to UNAVAILABLE.
  const [, last] = screen.getAllByRole('button', { name: 'Cerrar' })
  if (last) await fireEvent.press(last)
  expect(close.mock.calls).toEqual([['UNAVAILABLE']])
})
