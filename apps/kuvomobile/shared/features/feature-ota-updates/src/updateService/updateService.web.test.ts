/*
 * Runs the browser's update client against a fake server, a store held in a Map and a mocked
 * reload. The client remembers what it was offered and what it downloaded, and the tests share the
 * store, so their order counts: the refusals run first, while nothing is kept yet.
 */
import { fakeServer } from '@kuvo/util-fake-server'
import { updateService } from './updateService.web'

const server = fakeServer()
const signed = {
  update: '{"id":"sandbox-2","createdAt":1893456000000}',
  signature: 'WVX2lWN31mfZtU8EkM1MV//hktV62PWeGZ8Q8qKxPrpinzUIxkbqci8A5xh6zedPK+Vg1FbviTCoQvNHX7ak8Q==',
}

const store = new Map<string, string>()
const reload = jest.fn()
// The client touches these globals only inside its methods, so setting them after the import is
// early enough.
Object.assign(globalThis, {
  localStorage: {
    getItem: (key: string) => store.get(key) ?? null,
    setItem: (key: string, value: string) => store.set(key, value),
  },
  location: { reload },
})

// The second case has 64 bytes, the length of a P-256 signature, so it isn't refused for its size.
test.each([
  ['changed', { ...signed, update: signed.update.replace('sandbox-2', 'sandbox-3') }],
  ['signed by somebody else', { ...signed, signature: btoa('x'.repeat(64)) }],
  ['not signed', { ...signed, signature: '' }],
])('refuses an update that is %s', async (_, update) => {
  server.rest('GET', '/updates', update)
  expect(await updateService.check()).toBeTruthy()
  await expect(updateService.download()).rejects.toThrow('not signed by us')
  await updateService.restart()
  expect(updateService.running().updateId).toBeNull()
})

test('runs a signed update after the restart, and nothing older afterwards', async () => {
  server.rest('GET', '/updates', signed)
  expect(await updateService.check()).toBe('sandbox-2')
  await updateService.download()
  // Only the restart writes the store that `running` reads, so a download alone changes nothing.
  expect(updateService.running().updateId).toBeNull()
  await updateService.restart()
  expect(reload).toHaveBeenCalled()
  expect(updateService.running().updateId).toBe('sandbox-2')
  expect(await updateService.check()).toBeUndefined()

  // The server still offers sandbox-2, made at 1893456000000. Its id differs from the running one,
  // so `check` names it, but the running script is newer and `download` refuses it in spite of its
  // valid signature.
  store.set('otaRunningUpdate', JSON.stringify({ id: 'sandbox-9', createdAt: 1_999_999_999_999 }))
  await updateService.check()
  await expect(updateService.download()).rejects.toThrow('not newer')
})
