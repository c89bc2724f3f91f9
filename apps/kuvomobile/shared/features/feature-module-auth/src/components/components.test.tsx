import { ampli } from '@kuvo/data-access-analytics'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { appAround } from '@kuvo/render-screen'
import { settled } from '@kuvo/util-fake-server'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type ReactElement, useEffect } from 'react'
import { Text } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { BiometricAuthProvider } from '../biometrics/BiometricAuthContext'
import { checkIfEnabled } from '../biometrics/biometricLogin'
import { SecureSessionWrapper } from '../secureSession/SecureSessionWrapper'
import { readFlagsFor } from '../session/readFlagsFor'
import { signIn, startAfresh, store } from '../testing/app'
import { phone } from '../testing/memorySecureStore'
import { BiometricsActivationBanner } from './BiometricsActivationBanner'
import { Header } from './Header'
import { LastLogin } from './LastLogin'

jest.mock('../storage/secureStore', () => require('../testing/memorySecureStore'))
jest.mock('../session/cookies', () => ({ clearCookies: async () => true }))
jest.mock('../events/connection', () => ({ getConnection: async () => ({ isConnected: true }) }))
jest.mock('../biometrics/phoneBiometrics', () => ({
  getPhoneBiometrics: async () => ({ status: 'available', type: 'touch' }),
}))
const mockNavigation = { navigate: jest.fn(), reset: jest.fn(), goBack: jest.fn() }
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}))

const show = (element: ReactElement) => render(element, { wrapper: appAround({ store }).wrapper })
afterEach(startAfresh)

test('the banner switches the login by fingerprint on, and is gone then', async () => {
  await signIn()
  const chosen = jest.spyOn(ampli, 'selectEnableBiometric').mockImplementation()
  await show(
    <BiometricAuthProvider>
      <BiometricsActivationBanner />
    </BiometricAuthProvider>,
  )
  await fireEvent.press(await screen.findByRole('button', { name: 'Usar tu huella' }))
  expect(chosen).toHaveBeenCalledWith({ flow: 'home-banner' })
  await act(async () => {})
  expect([phone.prompts, await checkIfEnabled()]).toEqual([1, true])
  expect(screen.queryByText('Usar tu huella')).toBeNull()
})

test('a closed banner stays closed after a restart', async () => {
  await signIn()
  const banner = (
    <BiometricAuthProvider>
      <BiometricsActivationBanner />
    </BiometricAuthProvider>
  )
  await show(banner)
  await fireEvent.press(await screen.findByRole('button', { name: /close/i }))
  await screen.unmount()
  await show(banner)
  await act(settled)
  expect(screen.queryByText('Usar tu huella')).toBeNull()
})

test('the bar of the sign-up goes back to a given route, or leaves the sign-up', async () => {
  await show(<Header goBackRoute="" />)
  await fireEvent.press(screen.getByRole('button'))
  expect(mockNavigation.reset).toHaveBeenCalledWith({
    index: 0,
    routes: [{ name: 'FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_START_SCREEN' }],
  })
  expect(mockNavigation.goBack).toHaveBeenCalled()
  await screen.rerender(<Header goBackRoute="ELSEWHERE" />)
  await fireEvent.press(screen.getByRole('button'))
  expect(mockNavigation.navigate).toHaveBeenCalledWith('ELSEWHERE')
  await screen.rerender(<Header showNavigation={false} />)
  expect(screen.queryByRole('button')).toBeNull()
})

test('the last login is told with the person’s name', async () => {
  await show(<LastLogin />)
  expect(await screen.findByText('Tu último ingreso: sin registro')).toBeVisible()
  await screen.unmount()
  await AppStorage.setItem(StorageKeys.LAST_LOGIN_DATE, 'Sat, 02 Mar 2024 03:05:00 GMT')
  await show(<LastLogin />)
  expect(await screen.findByText(/Tu último ingreso: 1 mar 2024/)).toBeVisible()
})

test('a secure session that is switched on late begins at once, and a login doesn’t mount the app anew', async () => {
  const mounted = jest.fn()
  const App = () => {
    useEffect(mounted, [])
    return <Text>app</Text>
  }
  await show(
    <GestureHandlerRootView>
      <SecureSessionWrapper>
        <App />
      </SecureSessionWrapper>
    </GestureHandlerRootView>,
  )
  await act(() => signIn())
  expect(await AppStorage.getItem(StorageKeys.SECURE_SESSION_ACTIVE)).toBeNull()
  ToggleAccessorFactory('STORAGE', { SECURE_SESSION_RELEASE: 'on' })
  await act(() => readFlagsFor('ana'))
  expect(await AppStorage.getItem(StorageKeys.SECURE_SESSION_ACTIVE)).toBe('true')
  expect(mounted).toHaveBeenCalledTimes(1)
})
