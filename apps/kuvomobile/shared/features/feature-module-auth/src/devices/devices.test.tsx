import { ampli } from '@kuvo/data-access-analytics'
import { HTTP_HEADERS } from '@kuvo/data-access-request-client'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { appAround } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, renderHook } from '@testing-library/react-native'
import { startAfresh, store } from '../testing/app'
import { DeviceIdStrategyFactory } from './DeviceIdStrategyFactory'
import { useIsDeviceEnrolledForCurrentUser } from './useIsDeviceEnrolledForCurrentUser'
import { useRegisterSecureDevice } from './useRegisterSecureDevice'

jest.mock('../storage/secureStore', () => require('../testing/memorySecureStore'))
jest.mock('../session/cookies', () => ({ clearCookies: async () => true }))
jest.mock('../events/connection', () => ({ getConnection: async () => ({ isConnected: true }) }))
jest.mock('expo-application', () => ({
  getAndroidId: () => 'python.org',
  getInstallationTimeAsync: async () => new Date('2026-01-01T00:00:00Z'),
}))

const server = fakeServer()
const { wrapper } = appAround({ store })
const withDeviceId = (id?: string) => jest.spyOn(ampli.client, 'getDeviceId').mockReturnValue(id)

afterEach(startAfresh)

test('what is registered is what the enrolment check asks for', async () => {
  withDeviceId('phone-1')
  server.graphql('RegisterSecureDevice', {
    registerSecureDevice: { deviceId: 'phone-1', status: 'REGISTERED', isEnrolled: false, userId: 'ana' },
  })
  server.graphql('IsDeviceEnrolledForCurrentUser', { isDeviceEnrolledForCurrentUser: true })
  const { result, rerender } = await renderHook(
    () => ({ ...useRegisterSecureDevice(), ...useIsDeviceEnrolledForCurrentUser() }),
    { wrapper },
  )
  const { handleDeviceRegistration, checkIsDeviceEnrolled } = result.current
  await act(async () => {
    await handleDeviceRegistration()
    await handleDeviceRegistration()
    expect(await checkIsDeviceEnrolled()).toBe(true)
  })
  await rerender(undefined)
  await act(() => result.current.handleDeviceRegistration())

  const registrations = server.requests.filter(({ operationName }) => operationName === 'RegisterSecureDevice')
  const check = server.requests.find(({ operationName }) => operationName === 'IsDeviceEnrolledForCurrentUser')
  expect(registrations[0]?.variables.registerSecureDeviceInput).toMatchObject({
    deviceId: check?.variables.deviceId,
    installedAt: '2026-01-01T00:00:00.000Z',
  })
  const [first, second, third] = registrations.map(({ headers }) => headers[HTTP_HEADERS.IDEMPOTENCY_KEY])
  expect(second).toBe(first)
  expect(third).not.toBe(first)
})

test('a phone without identifier is neither registered nor enrolled', async () => {
  withDeviceId(undefined)
  const report = jest.spyOn(AppSessionMonitor, 'captureException').mockImplementation()
  const { result } = await renderHook(
    () => ({ ...useRegisterSecureDevice(), ...useIsDeviceEnrolledForCurrentUser() }),
    { wrapper },
  )
  await act(async () => {
    await result.current.handleDeviceRegistration()
    expect(await result.current.checkIsDeviceEnrolled()).toBe(false)
  })
  expect(server.requests).toEqual([])
  expect(report).toHaveBeenCalledWith('Error registering secure device', expect.anything())
})

test('an enrolment that can’t be asked for is no answer', async () => {
  withDeviceId('phone-1')
  server.graphql('IsDeviceEnrolledForCurrentUser', server.drop)
  const { result } = await renderHook(useIsDeviceEnrolledForCurrentUser, { wrapper })
  await act(() => expect(result.current.checkIsDeviceEnrolled()).rejects.toThrow())
})

test('a phone keeps its identifier', async () => {
  const ios = () => DeviceIdStrategyFactory.createStrategy('ios').getDeviceId()
  const [first, second] = await Promise.all([ios(), ios()])
  expect(first).toMatch(/^[\da-f]{8}-[\da-f]{4}-4/)
  expect([second, await ios()]).toEqual([first, first])
  // The example of the name-based UUID's own documentation.
  const android = DeviceIdStrategyFactory.createStrategy('android')
  expect(await android.getDeviceId()).toBe('886313e1-3b8a-5372-9b90-0c9aee199e5d')
})
