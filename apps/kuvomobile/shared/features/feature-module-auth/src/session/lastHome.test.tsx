import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { isCreditCustomerBack, noteHome } from './lastHome'

const { USER_IS_LOGGED_IN, SECURE_SESSION_ACTIVE } = StorageKeys

test.each([
  ['whoever was logged in', 'credit', { [USER_IS_LOGGED_IN]: 'true' }, true],
  ['a saver, who has another home', 'savings', { [USER_IS_LOGGED_IN]: 'true' }, false],
  ['whoever has logged out', 'credit', {}, false],
  [
    'whose session has ended with the app',
    'credit',
    { [USER_IS_LOGGED_IN]: 'true', [SECURE_SESSION_ACTIVE]: 'true' },
    false,
  ],
] as const)('the home of %s is expected at the start, or isn’t', async (_, home, stored, isExpected) => {
  AppStorage.setProvider('ASYNC_STORAGE')
  await AppStorage.removeMany([USER_IS_LOGGED_IN, SECURE_SESSION_ACTIVE])
  await noteHome(home)
  for (const [key, value] of Object.entries(stored)) await AppStorage.setItem(key, value)
  expect(await isCreditCustomerBack()).toBe(isExpected)
})
