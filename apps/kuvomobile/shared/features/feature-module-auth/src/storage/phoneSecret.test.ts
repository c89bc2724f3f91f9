/*
 * Checks that `readPhoneSecret` gives one lasting secret per phone and fails where the store can't
 * keep it, using an in-memory store.
 */
import { phone } from '../testing/memorySecureStore'
import { readPhoneSecret } from './phoneSecret'
import { secureStore } from './secureStore'

// Jest lifts this call above the imports, hence the `require` inside it.
jest.mock('./secureStore', () => require('../testing/memorySecureStore'))

beforeEach(() => phone.slots.clear())
afterEach(() => jest.restoreAllMocks())

test('the secret stays the same; another phone has another', async () => {
  const secret = await readPhoneSecret()
  expect(await readPhoneSecret()).toBe(secret)
  phone.slots.clear()
  expect(await readPhoneSecret()).not.toBe(secret)
})

test.each([
  ['forgets at once', () => jest.spyOn(secureStore, 'setItem').mockResolvedValue()],
  ['forgets with the page', () => jest.spyOn(secureStore, 'isLasting').mockResolvedValue(false)],
  ['can’t be written', () => jest.spyOn(secureStore, 'setItem').mockRejectedValue(new Error('full'))],
])('a store that %s gives none, the next time neither', async (_, breakStore) => {
  // The spies last until `afterEach`, so the second call meets the same broken store.
  breakStore()
  await expect(readPhoneSecret()).rejects.toThrow()
  await expect(readPhoneSecret()).rejects.toThrow()
})
