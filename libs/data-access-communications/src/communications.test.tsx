import { AppStorage } from '@kuvo/data-access-storage'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { CommunicationsHooks, CommunicationsProvider, restoreInAppMessages, suppressInAppMessages } from '.'

const server = fakeServer()
server.rest('POST', '/sinks/engagement', {})

test('knows whether a client id is stored', async () => {
  AppStorage.setProvider('ASYNC_STORAGE')
  expect(await CommunicationsProvider.checkCommunicationsClientId()).toBe(false)
  await CommunicationsProvider.setCommunicationsClientId('')
  expect(await CommunicationsProvider.checkCommunicationsClientId()).toBe(false)
  await CommunicationsProvider.setCommunicationsClientId('7')
  expect(await CommunicationsProvider.checkCommunicationsClientId()).toBe(true)
})

test('sets the subscription of the channels it knows', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation()
  CommunicationsProvider.setSubscription({ email: true, push: false, pigeon: true } as object, 'optedin')
  await waitFor(() => expect(log).toHaveBeenCalledTimes(2))
  expect(log.mock.calls.flat()).toEqual([
    '[BRAZE] email subscription set to optedin',
    '[BRAZE] push subscription set to optedin',
  ])
})

test('cards stay on the device until somebody else signs in', async () => {
  const card = { id: 'c-1', extras: { screenSection: 'HOME' } }
  server.rest('GET', '/engagement/cards', [card])
  const { result } = await renderHook(() => CommunicationsHooks.useContentCards({}))
  CommunicationsProvider.setUser('ana')
  expect(await result.current.getCachedContentCards()).toEqual([])
  expect(await result.current.getContentCards()).toEqual([card])
  expect(await result.current.getCachedContentCards()).toEqual([card])
  CommunicationsProvider.setUser('luis')
  expect(await result.current.getCachedContentCards()).toEqual([])
})

test('in-app messages wait while overlays suppress them', async () => {
  server.rest('GET', '/engagement/messages', [{ id: 'm-1', type: 'in-app', title: 'Hola' }])
  const show = jest.fn()
  suppressInAppMessages()
  suppressInAppMessages()
  await renderHook(() => {
    CommunicationsHooks.useBraze('ana')
    CommunicationsHooks.useInAppMessages(show)
  })
  await act(() => server.delay(20))
  await act(async () => restoreInAppMessages())
  expect(show).not.toHaveBeenCalled()
  await act(async () => restoreInAppMessages())
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ id: 'm-1' }))
})
