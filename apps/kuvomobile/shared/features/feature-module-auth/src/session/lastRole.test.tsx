import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { UserRole } from '@kuvo/shared-state'
import { isCreditCustomerBack, noteRole } from './lastRole'

const { USER_IS_LOGGED_IN, SECURE_SESSION_ACTIVE } = StorageKeys

test.each([
  ['whoever was logged in', UserRole.CLIENT_USER, { [USER_IS_LOGGED_IN]: 'true' }, true],
  ['a saver, who has another home', UserRole.LEAD, { [USER_IS_LOGGED_IN]: 'true' }, false],
  ['whoever has logged out', UserRole.CLIENT_USER, {}, false],
  [
    'whose session has ended with the app',
    UserRole.CLIENT_USER,
    { [USER_IS_LOGGED_IN]: 'true', [SECURE_SESSION_ACTIVE]: 'true' },
    false,
  ],
])('the home of %s is expected at the start, or isn’t', async (_, role, stored, isExpected) => {
  AppStorage.setProvider('ASYNC_STORAGE')
  await AppStorage.removeMany([USER_IS_LOGGED_IN, SECURE_SESSION_ACTIVE])
  await noteRole(role)
  for (const [key, value] of Object.entries(stored)) await AppStorage.setItem(key, value)
  expect(await isCreditCustomerBack()).toBe(isExpected)
})
