/*
 * Checks that the installation id survives a restart and is empty without a service.
 */
import { AppStorage } from '@kuvo/data-access-storage'

async function uidAfterStart() {
  const { AppsFlyerService } = await import('.')
  return AppsFlyerService.getUid()
}

test('an installation keeps its id', async () => {
  AppStorage.setProvider('ASYNC_STORAGE')
  const uid = await uidAfterStart()
  expect(uid).toMatch(/^\d+-\d{19}$/)
  // Plays a restart: the remembered promise is gone, so the id must come from storage. The same
  // `AppStorage` is put back to keep its provider.
  jest.resetModules()
  jest.doMock('@kuvo/data-access-storage', () => ({ AppStorage }))
  expect(await uidAfterStart()).toBe(uid)
})

test('without the service there is no id, since it would not know one of our own', async () => {
  jest.resetModules()
  jest.doMock('@kuvo/util-service-sinks', () => ({ serviceAddress: () => undefined }))
  expect(await uidAfterStart()).toBe('')
})
