import { AmpliConfig } from '@kuvo/data-access-analytics'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { AppStorage } from '@kuvo/data-access-storage'
import { runningToggleAccessor, ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { DeviceIdStrategyFactory, readFlags, readFlagsFor } from '@kuvo/feature-module-auth'
import { Envs, Installation } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { createAppStore } from '../store'
import { prepareStart } from './prepare'
import { useNotice } from './useNotice'

jest.mock('expo-application', () => ({ nativeApplicationVersion: '1.4.0' }))

const server = fakeServer()

const showNotice = () => {
  const store = createAppStore(AppSessionMonitor.reduxMiddleware())
  return renderHook(useNotice, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> })
}

test.each([
  ['1.5', 'minimum-version'],
  ['1.4', undefined],
  [6, undefined],
])('without an answer of the store, the minimum %j gives the notice %s', async (minimum, kind) => {
  const accessor = ToggleAccessorFactory('STORAGE').useInstance()
  jest.spyOn(accessor, 'getClient').mockReturnValue(true)
  jest.spyOn(accessor, 'getToggleWithConfig').mockReturnValue({ minimum })
  const { result } = await showNotice()
  expect(result.current?.kind).toBe(kind)
  if (result.current?.kind === 'minimum-version') expect(result.current.updateUrl).toMatch(/^http/)
})

const flags = `${Installation.SANDBOX_URL}/flags`
const maintenance = (treatment: string) => ({ isOnMaintenanceREVAMP: { treatment, config: null } })

beforeEach(async () => {
  AppStorage.setProvider('ASYNC_STORAGE')
  await AppStorage.setItem('LAST_FLAGS', JSON.stringify({ clientId: 'phone', answers: maintenance('on') }))
})

test('an app that was closed last time asks before it opens', async () => {
  jest.spyOn(DeviceIdStrategyFactory, 'createStrategy').mockReturnValue({
    getDeviceId: async () => 'phone',
    storeDeviceId: async () => {},
  })
  // Nobody waits for analytics: they would begin when the test is over.
  jest.spyOn(AmpliConfig, 'AmplitudeInitializer').mockReturnValue(new Promise(() => {}))
  server.rest('GET', flags, maintenance('off'))
  await prepareStart()
  expect(runningToggleAccessor().getClient()).toBeDefined()
  const { result } = await showNotice()
  expect(result.current).toBeUndefined()
})

test('while the service is silent the app is open, and a late answer closes it', async () => {
  const answer = server.hold(maintenance('on'))
  server.rest('GET', flags, answer)
  const accessor = ToggleAccessorFactory('SPLIT').useInstance()
  accessor.setClientId('phone')
  await accessor.initialize(Envs.SPLIT_KEY_CO)
  const { result } = await showNotice()
  expect(result.current).toBeUndefined()

  void readFlagsFor('ana')
  await act(answer.release)
  expect(result.current?.kind).toBe('maintenance')

  // Their login may not be finished: asked again, the flags stay theirs.
  await act(readFlags)
  expect(server.requests.map(({ url }) => url)).toEqual([`${flags}?key=ana`, `${flags}?key=ana`])
})
