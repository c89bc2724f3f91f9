import { ampli } from '@kuvo/data-access-analytics'
import { AppStorage } from '@kuvo/data-access-storage'
import { BiometricAuthProvider } from '@kuvo/feature-module-auth'
import { renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { SecurityAndPrivacy, SecurityAndPrivacyCf } from './SecurityAndPrivacy'

const mockPhone = { slots: new Map<string, string>(), refusal: '', isReady: Promise.resolve() }
jest.mock('expo-secure-store', () => ({
  canUseBiometricAuthentication: () => true,
  getItemAsync: async (name: string) => mockPhone.slots.get(name) ?? null,
  deleteItemAsync: async (name: string) => mockPhone.slots.delete(name),
  async setItemAsync(name: string, value: string, { requireAuthentication }: { requireAuthentication: boolean }) {
    if (requireAuthentication && mockPhone.refusal) throw new Error(mockPhone.refusal)
    mockPhone.slots.set(name, value)
  },
}))
jest.mock('expo-local-authentication', () => ({
  ...jest.requireActual('expo-local-authentication/build/LocalAuthentication.types'),
  hasHardwareAsync: async () => true,
  isEnrolledAsync: () => mockPhone.isReady.then(() => true),
  supportedAuthenticationTypesAsync: async () => [1],
  authenticateAsync: async () => (mockPhone.refusal ? { success: false, error: 'user_cancel' } : { success: true }),
}))
jest.mock('expo-device', () => ({ modelName: 'Cumbre 12' }))
jest.mock('@kuvo/data-access-feature-toggle', () => ({
  ...jest.requireActual('@kuvo/data-access-feature-toggle'),
  getToggle: () => true,
}))

const server = fakeServer()
const enrolledAt = `${new Date().getFullYear()}-06-12T15:00:00Z`

AppStorage.setProvider('ASYNC_STORAGE')

beforeEach(() => {
  mockPhone.refusal = ''
  mockPhone.slots.set('kuvo.biometric.auth_tokens_session', '{"accessToken":"a","refreshToken":"r"}')
  jest.spyOn(ampli.client, 'getDeviceId').mockReturnValue('phone-1')
  server.graphql('IsDeviceEnrolledForCurrentUser', { isDeviceEnrolledForCurrentUser: true })
  server.graphql('GetActiveSecureDeviceDetail', { getSecureDevice: { deviceId: 'phone-1', enrolledAt } })
})

const open = (Screen = SecurityAndPrivacy) =>
  renderScreen(Screen, { Wrapper: BiometricAuthProvider, state: { auth: { id: 'ana', isLoggedIn: true } } })

const fingerprint = () => screen.findByRole('switch', { name: 'Entrar con tu huella' })

test('the switch shows what holds, not what was pressed', async () => {
  const select = jest.spyOn(ampli, 'selectActivateBiometric').mockImplementation()
  await open()
  await waitFor(async () => expect(await fingerprint()).toBeEnabled())
  expect(await fingerprint()).not.toBeChecked()

  mockPhone.refusal = 'User canceled the authentication'
  await fireEvent.press(await fingerprint())
  await waitFor(async () => expect(await fingerprint()).not.toBeBusy())
  expect(await fingerprint()).not.toBeChecked()
  expect(screen.queryByText('No pudimos cambiarlo')).toBeNull()

  mockPhone.refusal = ''
  await fireEvent.press(await fingerprint())
  await waitFor(async () => expect(await fingerprint()).toBeChecked())
  await fireEvent.press(await fingerprint())
  await waitFor(async () => expect(await fingerprint()).not.toBeChecked())

  const screenName = 'FEATURE_MODULE_PROFILE_SECURITY_AND_PRIVACY'
  expect(select.mock.calls.flat()).toEqual([
    { screenName, toggleStatus: 'ON' },
    { screenName, toggleStatus: 'ON' },
    { screenName, toggleStatus: 'OFF' },
  ])
})

test('nothing is called off before it was read', async () => {
  const { promise, resolve } = Promise.withResolvers<void>()
  mockPhone.isReady = promise
  await open()
  expect(screen.getByText('Solo tú entras a tu cuenta')).toBeOnTheScreen()
  expect(screen.queryByRole('switch')).toBeNull()
  await act(resolve)
  expect(await fingerprint()).not.toBeChecked()
})

test('savers switch it on their own screen', async () => {
  const select = jest.spyOn(ampli, 'selectActivateBiometric').mockImplementation()
  await open(SecurityAndPrivacyCf)
  await waitFor(async () => expect(await fingerprint()).toBeEnabled())
  await fireEvent.press(await fingerprint())
  expect(select).toHaveBeenCalledWith({
    screenName: 'FEATURE_MODULE_PROFILE_SECURITY_AND_PRIVACY_CF',
    toggleStatus: 'ON',
  })
})

test('the secure phone has its name and its date', async () => {
  await open()
  expect(await screen.findByText('Verificado el 12 de junio')).toBeOnTheScreen()
  expect(screen.getByText('Cumbre 12')).toBeOnTheScreen()
  expect(screen.getByText('Activo')).toBeOnTheScreen()
})

test.each([
  ['isn’t the secure one', { isDeviceEnrolledForCurrentUser: false }],
  ['can’t be asked about', server.drop],
])('a phone that %s can become it, and bears no date of another', async (_, answer) => {
  server.graphql('IsDeviceEnrolledForCurrentUser', answer)
  await open()
  expect(await screen.findByRole('button', { name: /Haz de este tu celular seguro/ })).toBeOnTheScreen()
  expect(screen.queryByText(/Verificado el/)).toBeNull()
})
