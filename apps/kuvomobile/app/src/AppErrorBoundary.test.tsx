import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { AppErrorBoundary } from './AppErrorBoundary'

const mockAuth = { isLoggedIn: true }
const mockLogOut = () => {
  mockAuth.isLoggedIn = false
}
jest.mock('./services', () => ({
  store: { getState: () => ({ auth: mockAuth }), dispatch: () => mockLogOut() },
}))

jest.mock('./platform/initialMetrics', () => ({
  initialMetrics: { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } },
}))

function Screens() {
  if (mockAuth.isLoggedIn) throw new Error('The home is broken')
  return <Text>Entrar</Text>
}

test('whose home fails again and again gets help, and a way out', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  await render(
    <AppErrorBoundary>
      <Screens />
    </AppErrorBoundary>,
  )
  expect(screen.queryByText('Cerrar sesión')).toBeNull()
  await fireEvent.press(screen.getByText('Intentar de nuevo'))
  expect(screen.getByText('Pedir ayuda por WhatsApp')).toBeOnTheScreen()
  await fireEvent.press(screen.getByText('Cerrar sesión'))
  expect(screen.getByText('Entrar')).toBeOnTheScreen()
})
